import { FamilyPage } from "./FamilyPage";
import { TypeDynamicDetails } from "./TypeDynamicDetails";
import { type DetailsRoute, useDetailsPage } from "./useDetailsPage";

/** The details of one device, opened from the list of its family. */
export function FamilyDetailsScreen({ route }: { route: DetailsRoute }) {
  const { record, details, settingsButton, isHeaderShown } = useDetailsPage(route);
  return (
    <FamilyPage title={record?.name} isHeaderShown={isHeaderShown} extraButtons={settingsButton}>
      <TypeDynamicDetails {...details} />
    </FamilyPage>
  );
}
