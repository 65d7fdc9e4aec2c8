import AsyncStorage from '@react-native-async-storage/async-storage';
import { Configuration } from '@/core/Configuration';
import { asMap } from '@/data/models/ModelParser';
import { readQuery } from '@/platform/cloud/documents';
import { Collection } from '../shared/Collection';

const WEEK = 7 * 24 * 60 * 60 * 1000;

/**
 * Species hardly ever change, but each that is read costs. So the phone keeps them for a week, and
 * has them where there is no signal.
 */
export async function readSpeciesDocuments(): Promise<unknown> {
  const key = `${Configuration.instance.environment}.lumaro.species`;
  const kept = await readKept(key).catch(() => undefined);
  if (kept) return kept;
  const found = await readQuery({
    collection: Collection.species,
    order: [{ field: 'name', direction: 'asc' }],
  });
  const documents = found.map(({ data }) => data);
  if (documents.length > 0) {
    const text = JSON.stringify({ keptAt: Date.now(), documents });
    void AsyncStorage.setItem(key, text).catch(() => {});
  }
  return documents;
}

async function readKept(key: string): Promise<unknown> {
  const text = await AsyncStorage.getItem(key);
  const kept = text ? asMap(JSON.parse(text)) : undefined;
  return Math.abs(Date.now() - Number(kept?.keptAt)) < WEEK ? kept?.documents : undefined;
}
