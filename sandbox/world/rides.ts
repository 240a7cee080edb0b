/** A stop of a ride, as it was booked. */
export type Task = {
  task_type_id: number;
  latitude: number;
  longitude: number;
  address: string;
  pre_address: string;
};

/** A booked ride or an errand. */
export type Ride = {
  tasks: Task[];
  note: string;
  /** JSON text: questions and answers. */
  answers: string;
};
