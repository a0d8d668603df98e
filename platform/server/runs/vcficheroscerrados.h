#pragma once
#include <QString>
#include <memory>

class QAbstractFileEngineHandler;

// While one lives, the server's own files are closed to whatever it runs of an application, by any name that leads to them. The rest
// of the data folder is the home of those runs.
class VCFicherosCerrados
{
public:
    explicit VCFicherosCerrados(QString const &szDatos);
    ~VCFicherosCerrados();

    // The server itself, at work on this thread within a run.
    struct Salvo {
        Salvo() { s_nSalvo++; }
        ~Salvo() { s_nSalvo--; }
        static thread_local int s_nSalvo;
    };

private:
    const std::unique_ptr<QAbstractFileEngineHandler> m_pVigilante;
};
