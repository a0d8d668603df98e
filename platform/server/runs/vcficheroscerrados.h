#pragma once

class QString;

// Protects the server's own files from processes of applications, also if links lead to the files. The
// processes may use the rest of the data folder.
struct VCFicherosCerrados {
    static void Cierra(QString const &szDatos);          // call before the first run

    // Also protects the files from a client's command on shared folders, on this thread:
    // links may change after a path was checked.
    struct EnCompartidas {
        explicit EnCompartidas(bool bEs) { s_bEs = bEs; }
        ~EnCompartidas() { s_bEs = false; }
        static thread_local bool s_bEs;
    };

    // Lifts the protection on this thread while the server itself accesses its files.
    struct Salvo {
        Salvo() { s_nSalvo++; }
        ~Salvo() { s_nSalvo--; }
        static thread_local int s_nSalvo;
    };
};
