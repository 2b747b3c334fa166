import type { ReactNode } from "react";

export type GroundProps = { isCovered: boolean; children: ReactNode };
