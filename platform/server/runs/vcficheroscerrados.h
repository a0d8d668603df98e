#pragma once

class QString;

// The server's own files are closed to whatever it runs of an application, by any name that leads to them. The rest of the data folder
// is the home of those runs.
struct VCFicherosCerrados {
    static void Cierra(QString const &szDatos);          // before anything runs

    // A client's command on shared folders, on this thread: links in them may change after his paths have been looked at.
    struct EnCompartidas {
        explicit EnCompartidas(bool bEs) { s_bEs = bEs; }
        ~EnCompartidas() { s_bEs = false; }
        static thread_local bool s_bEs;
    };

    // The server itself, at work on this thread within a run.
    struct Salvo {
        Salvo() { s_nSalvo++; }
        ~Salvo() { s_nSalvo--; }
        static thread_local int s_nSalvo;
    };
};
