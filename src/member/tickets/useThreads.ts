import { useEffect, useEffectEvent } from "react";
import { useQuery } from "@/kit/useQuery";
import { onTicketsChanged } from "@/data/supportTickets";
import { CustomerService } from "./CustomerService";

/** The member's threads. They are read again when a message is sent, and when the service has news. */
export function useThreads() {
  const threads = useQuery(() => CustomerService.GetIssueList());
  const readAgain = useEffectEvent(threads.load);
  useEffect(() => onTicketsChanged(readAgain), []);
  return threads;
}
