# Prints the failed tests in a log of ctest, each with its failures or, if there are none, the end of its output.
/^[0-9]+\/[0-9]+ Test: / { prueba = $3 }
/^Output:$/ { fallos = ""; n = 0; getline; next }
/(QFATAL|FAIL!) +: / { dentro = 1 }
dentro { fallos = fallos "    " $0 "\n" }
/^   Loc: |^<end of output>/ { dentro = 0 }
/^<end of output>/ {
    if (fallos == "")
        for (i = n > 10 ? n - 10 : 0; i < n; i++)
            fallos = fallos "    " linea[i] "\n"
}
{ linea[n++] = $0 }
/^Test (Failed|time out|Timeout)/ { printf "\n%s\n%s", prueba, fallos }
