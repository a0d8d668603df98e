#!/bin/sh
# Runs a test in a home of its own, empty at first: nothing that an earlier run left decides its answer.
casa=$(mktemp -d)
trap 'rm -rf "$casa"' EXIT
HOME=$casa XDG_RUNTIME_DIR=$casa "$@"
