import { useEffect } from "react";
import { useQuery } from "@/kit/useQuery";
import ShareDataService from "@/data/ShareDataService";
import { CustomerService } from "./CustomerService";

/** The member's threads. They are read again when a message is sent, and when the service has news. */
export function useThreads() {
  const threads = useQuery(() => CustomerService.GetIssueList());

  useEffect(() => {
    ShareDataService.refreshContactCustomerServiceScreen = threads.load;
  });
  return threads;
}

export const refreshThreads = () =>
  ShareDataService.refreshContactCustomerServiceScreen?.();
