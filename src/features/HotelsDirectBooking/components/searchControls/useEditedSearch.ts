import { useEffect, useRef, useState } from 'react';
import { isUnchanged } from '@/store/keepUnchanged';
import type { SearchParameters } from '@/store/model/search';

/**
 * The header's own copy of the screen's search. A change on either side reaches the other. Both are compared by value:
 * by identity, header and screen would hand each other equal records for ever.
 */
export const useEditedSearch = (
  searchParameters: SearchParameters,
  onParametersChanged: (search: SearchParameters) => void,
) => {
  const [taken, setTaken] = useState(searchParameters);
  const [edited, setEdited] = useState(searchParameters);
  if (!isUnchanged(taken, searchParameters)) {
    setTaken(searchParameters);
    setEdited(searchParameters);
  }

  const latest = useRef(edited);
  useEffect(() => {
    if (isUnchanged(latest.current, edited)) return;
    latest.current = edited;
    // The screen's own changes come back to it too: that is how they reach the store and the host.
    onParametersChanged(edited);
  });

  return { edited, setEdited, latest };
};
