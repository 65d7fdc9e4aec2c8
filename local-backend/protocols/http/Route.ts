import type { Exchange } from './Exchange';

/** Answers the requests whose method and path fit; the groups of the path's pattern come along. */
export interface Route {
  methods: string[];
  path: RegExp;
  answer(exchange: Exchange, ...groups: string[]): Promise<void> | void;
  /** Lets go of what outlives a request, when the server stops. */
  end?(): void;
}
