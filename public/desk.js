// Where the ship has a window of her own, its host answers here instead, with what the trainee has stored.
