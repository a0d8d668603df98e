#pragma once
#include <QFile>
#include <QVariant>
#include <optional>

class QSettings;

// What a run leaves on its computer beside its transaction, told to VCIntento. What was moved or made goes back before the run
// begins again, unless somebody else has changed it since; what was moved, and folders that were deleted, also when an error has
// undone it. A deleted file can't come back.

bool MueveFichero(QString const &szOrigen, QString const &szDestino);       // also to another disk
bool MueveCarpeta(QString const &szOrigen, QString const &szDestino);
bool CopiaFichero(QString const &szOrigen, QString const &szDestino);
bool CopiaFichero(QFile &fichero, QString const &szDestino);                // this one and the next know why not
bool EliminaFichero(QFile &fichero);
bool EliminaFichero(QString const &szSenda);
bool CreaCarpeta(QString const &szSenda, bool bCompleta);                   // with the parents, as the next one
bool EliminaCarpeta(QString const &szSenda, bool bCompleta);
bool CambiaDirectorio(QString const &szSenda);
void AnotaMovido(QString const &szOrigen, QString const &szDestino);        // after a move
void CambiaAjuste(QSettings &ajustes, QString const &szEntrada, std::optional<QVariant> const &valor);         // without one it goes

// What a run adds to a file leaves it when the run begins again, unless somebody has written behind it.
class VCFicheroDeRun : public QFile
{
public:
    using QFile::QFile;
    ~VCFicheroDeRun() override { close(); }
    bool open(OpenMode eModo) override;
    void close() override;

protected:
    qint64 writeData(char const *pDatos, qint64 nBytes) override;

private:
    bool m_bNuevo = false;                                // the run has made it
    qint64 m_nAntes = -1;                                 // its size before that; -1: there is nothing to take back
    unsigned int m_nMarca = 0;                            // of the run, when it had that size
};
