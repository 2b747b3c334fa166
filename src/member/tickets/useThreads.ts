import { useEffect, useState } from "react";
import { attempt } from "@/kit/failure";
import ShareDataService from "@/data/ShareDataService";
import { CustomerService } from "./CustomerService";
import type { Issue } from "./CustomerService";

/** The member's threads. They are read again when a message is sent, and when the service has news. */
export function useThreads() {
  const [issues, setIssues] = useState<Issue[]>([]);

  useEffect(() => {
    const refresh = () => attempt(CustomerService.GetIssueList().then(setIssues));
    ShareDataService.refreshContactCustomerServiceScreen = refresh;
    refresh();
  }, []);

  return issues;
}

export const refreshThreads = () =>
  ShareDataService.refreshContactCustomerServiceScreen?.();
