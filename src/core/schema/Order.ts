import type { Sorting } from '@/platform/cloud/documents.types';

export class Order implements Sorting {
  constructor(
    /** A `CollectionField`, or two of them joined by a point. */
    readonly field: string,
    readonly direction: 'asc' | 'desc',
  ) {}
}
