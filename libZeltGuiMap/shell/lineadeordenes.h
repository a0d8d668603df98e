#pragma once
#include "script/admin/vsysinfo.h"
#include <QTextStream>

// Prints the reply to --help or --version, which need no display. True: the program can end.
inline bool RespondeAyudaOVersion(int argc, char *argv[], char const *pszPrograma, char const *pszUso)
{
    for (int n = 1; n < argc; n++) {
        const QByteArray baArgumento = argv[n];
        if (baArgumento == "--help" || baArgumento == "-h")
            QTextStream(stdout) << pszUso << "--help, --version\n";
        else if (baArgumento == "--version")
            QTextStream(stdout) << pszPrograma << ' ' << VSysInfo::GetVersiones() << '\n';
        else
            continue;
        return true;
    }
    return false;
}
