import type { Filter } from '@/platform/cloud/documents.types';

export class Where {
  constructor(
    readonly field: string,
    readonly operator: Filter['operator'],
    readonly value: Date,
  ) {}
}
