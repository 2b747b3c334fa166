import { useReducer } from "react";

/** One that ends its process by itself isn't tried for ever. */
const lives = 10;

/**
 * A phone that is short of memory ends the process behind its web pages, and their views stay blank.
 * With this number as its key, and told of the end, a view begins anew. Only phone sides import this.
 */
export const usePageLife = () =>
  useReducer((life: number) => Math.min(life + 1, lives), 1);
