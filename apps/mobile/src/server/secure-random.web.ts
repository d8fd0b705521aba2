// Browsers bring a secure source of their own.
