import { ScreenPressGuard } from '@/components/screen/ScreenPressGuard';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useScreenParams } from '@/routes/useScreenParams';
import { AdContent } from './AdContent';
import type { AdvertParams } from './data/useViewRegistration';

/** Links may have zeros before the number, or words after it. */
function advertIdOf({ id, externalId }: AdvertParams) {
  const number = Number.parseInt(id ?? externalId ?? '', 10);
  return Number.isNaN(number) ? '' : String(number);
}

/** The page of one advert. A link to another advert mounts it anew, so that no state is left. */
export function Ad() {
  const params = useScreenParams(ScreenNamesEnum.SUBCATEGORY_AD);
  const id = advertIdOf(params);

  return (
    <ScreenPressGuard isReadyOnReturn>
      <AdContent key={id} id={id} params={params} />
    </ScreenPressGuard>
  );
}
