/*
 * Maps each reason to the form's shape, picking one language and splitting the single file setting
 * into two flags.
 */
import type { ComplaintReason } from '@/adverts/complaint/ComplaintForm';
import { Complaints_AllowedFiles } from '@/config/schemaTypes';
import type { ComplaintReasonsListQuery } from '@/graphql/generated';

type Reason = NonNullable<
  NonNullable<ComplaintReasonsListQuery['complaints_ReasonsList']>['reasons']
>[number];

/** Converts the gateway's reasons for the form. */
export const complaintReasons = (reasons: Reason[], language: string): ComplaintReason<string>[] =>
  reasons.map(({ id, title, requiredDescription, allowedFiles }) => {
    // Required files are also allowed ones: "required" sets both flags, "allowed" sets just
    // allowedFiles, and null sets neither.
    const requiredFiles = allowedFiles === Complaints_AllowedFiles.AllowedFilesRequired;
    // Every language except ru gets the Romanian title.
    return {
      id: id ?? '',
      title: (language === 'ru' ? title?.ru : title?.ro) ?? '',
      descriptionRequired: requiredDescription,
      allowedFiles: requiredFiles || allowedFiles === Complaints_AllowedFiles.AllowedFilesAllowed,
      requiredFiles,
    };
  });
