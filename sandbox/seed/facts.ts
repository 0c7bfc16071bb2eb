import { ownFeatures } from '../catalogue/catalogue.ts';
import { featureById } from '../catalogue/features.ts';
import type { Category, FeatureDefinition } from '../catalogue/types.ts';
import type { FeatureValues } from '../store/types.ts';

/**
 * Characteristics that follow from an advert's title. The keys are their Romanian names. A value is the Romanian name of an
 * option, an amount in the first unit, or `null` if the advert lacks the characteristic.
 */
export type Facts = Record<string, string | number | null>;

const OFFER_TYPE = 1;

function readFact({ title, options, units }: FeatureDefinition, fact: string | number) {
  if (typeof fact === 'number') return units ? { value: fact, unit: units[0] } : fact;
  const option = options.find((candidate) => candidate.title.ro === fact);
  if (!option) throw new Error(`"${title.ro}" has no option "${fact}"`);
  return option.id;
}

export function withFacts(features: FeatureValues, category: Category, facts: Facts): FeatureValues {
  const changed = { ...features };
  const known = [featureById(OFFER_TYPE)!, ...ownFeatures(category)];
  for (const [name, fact] of Object.entries(facts)) {
    const definition = known.find(({ title }) => title.ro === name);
    if (!definition) throw new Error(`Category ${category.id} has no characteristic "${name}"`);
    if (fact === null) delete changed[definition.id];
    else changed[definition.id] = readFact(definition, fact);
  }
  return changed;
}

const bodies: Record<string, string[]> = {
  Sedan: ['Logan', 'Corolla', 'Superb', 'Seria 3', 'Seria 5', 'Clasa C', 'Clasa E', 'A4', 'A6', 'Civic'],
  Universal: ['Passat', 'Octavia'],
  Hatchback: ['Sandero', 'Golf', 'Prius', 'Fabia', 'Megane', 'Clio', 'i30', 'Leaf', 'Focus'],
  Crossover: ['Duster', 'Tiguan', 'RAV4', 'Q5', 'Tucson', 'CR-V', 'Qashqai'],
  SUV: ['X5'],
  Microvan: ['Kangoo'],
  Furgon: ['Sprinter', 'Transit'],
};

const engines: Record<string, Facts> = {
  Leaf: { Combustibil: 'Electric', 'Cutia de viteze': 'Automată', 'Capacitatea motorului': null },
  Prius: { Combustibil: 'Hibrid', 'Cutia de viteze': 'Automată' },
};

/**
 * The body, and the engine if it differs from the usual. `fuel` was chosen at random and is replaced if it is electric,
 * since only the Leaf is.
 */
export function factsOfCar(model: string, fuel: string): Facts {
  const [body = null] = Object.entries(bodies).find(([, names]) => names.includes(model)) ?? [];
  const engine = engines[model] ?? (fuel === 'Electric' ? { Combustibil: 'Benzină' } : {});
  return { Caroserie: body, ...engine };
}
