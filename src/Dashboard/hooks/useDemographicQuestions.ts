import { useMemo } from 'react';
import { useIntl } from 'react-intl';

const messages = {
  ageGroupQuestion: {
    id: 'Dashboard.hooks.useDemographicQuestions.ageGroupQuestion',
    defaultMessage: '1. What is your age?',
  },
  genderGroupQuestion: {
    id: 'Dashboard.hooks.useDemographicQuestions.genderGroupQuestion',
    defaultMessage: '2. What is your gender?',
  },
  educationGroupQuestion: {
    id: 'Dashboard.hooks.useDemographicQuestions.educationGroupQuestion',
    defaultMessage: '3. What is your highest level of education?',
  },
  ageGroupTo25: { id: 'Dashboard.hooks.useDemographicQuestions.ageGroupTo25', defaultMessage: '16 to 25' },
  ageGroupTo45: { id: 'Dashboard.hooks.useDemographicQuestions.ageGroupTo45', defaultMessage: '26 to 45' },
  ageGroupTo65: { id: 'Dashboard.hooks.useDemographicQuestions.ageGroupTo65', defaultMessage: '46 to 65' },
  ageGroupFrom66: {
    id: 'Dashboard.hooks.useDemographicQuestions.ageGroupFrom66',
    defaultMessage: '66 to 100+',
  },
  genderGroupFemale: {
    id: 'Dashboard.hooks.useDemographicQuestions.genderGroupFemale',
    defaultMessage: 'Female',
  },
  genderGroupMale: { id: 'Dashboard.hooks.useDemographicQuestions.genderGroupMale', defaultMessage: 'Male' },
  genderGroupOther: {
    id: 'Dashboard.hooks.useDemographicQuestions.genderGroupOther',
    defaultMessage: 'Other',
  },
  genderGroupNoAnswer: {
    id: 'Dashboard.hooks.useDemographicQuestions.genderGroupNoAnswer',
    defaultMessage: 'Prefer not to answer',
  },
  educationGroupCollege: {
    id: 'Dashboard.hooks.useDemographicQuestions.educationGroupCollege',
    defaultMessage: 'College/University Degree',
  },
  educationGroupHighSchool: {
    id: 'Dashboard.hooks.useDemographicQuestions.educationGroupHighSchool',
    defaultMessage: 'High School',
  },
  educationGroupMiddleSchool: {
    id: 'Dashboard.hooks.useDemographicQuestions.educationGroupMiddleSchool',
    defaultMessage: 'Middle School',
  },
  educationGroupNoFormal: {
    id: 'Dashboard.hooks.useDemographicQuestions.educationGroupNoFormal',
    defaultMessage: 'No formal education',
  },
};

/** The questions and their answers, by the names that the server gives them. */
const questions = [
  {
    id: 'age_group',
    text: messages.ageGroupQuestion,
    options: {
      '16to25': messages.ageGroupTo25,
      '26to45': messages.ageGroupTo45,
      '46to65': messages.ageGroupTo65,
      '66to': messages.ageGroupFrom66,
    },
  },
  {
    id: 'gender_group',
    text: messages.genderGroupQuestion,
    options: {
      female: messages.genderGroupFemale,
      male: messages.genderGroupMale,
      other: messages.genderGroupOther,
      no_answer: messages.genderGroupNoAnswer,
    },
  },
  {
    id: 'education_group',
    text: messages.educationGroupQuestion,
    options: {
      college_degree: messages.educationGroupCollege,
      high_school: messages.educationGroupHighSchool,
      midl_school: messages.educationGroupMiddleSchool,
      no_formal: messages.educationGroupNoFormal,
    },
  },
] as const;

export function useDemographicQuestions() {
  const { formatMessage } = useIntl();
  return useMemo(
    () =>
      questions.map(({ id, text, options }) => ({
        id,
        type: 'select',
        text: formatMessage(text),
        options: Object.entries(options).map(([option, label]) => ({
          id: option,
          text: formatMessage(label),
        })),
      })),
    [formatMessage],
  );
}
