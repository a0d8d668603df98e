#pragma once
#include <QFile>
#include <QVariant>
#include <memory>
#include <optional>

class QSettings;

// Changes of files, folders and settings by a run. VCIntento gets a step for each change, and
// undoes it if the transaction is rolled back.

bool MueveFichero(QString const &szOrigen, QString const &szDestino);       // also to another disk
bool MueveFichero(QFile &fichero, QString const &szDestino);                // sets fichero's error; so do the next two
bool CopiaFichero(QFile &fichero, QString const &szDestino);
bool EliminaFichero(QFile &fichero);                                        // deletes the file, but keeps it for undoing if possible
bool MueveCarpeta(QString const &szOrigen, QString const &szDestino);
bool CopiaFichero(QString const &szOrigen, QString const &szDestino);
bool EliminaFichero(QString const &szSenda);
bool CreaCarpeta(QString const &szSenda, bool bCompleta);                   // bCompleta: also its parents; so does the next one
bool EliminaCarpeta(QString const &szSenda, bool bCompleta);
bool CambiaDirectorio(QString const &szSenda);
// Without a value the entry and all entries below it are removed.
void CambiaAjuste(QSettings &ajustes, QString const &szEntrada, std::optional<QVariant> const &valor);

// A file that a run writes to. Undoing the run removes the data that it has appended, unless others have appended more, and
// restores the content of a file that it has emptied.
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
    void GuardaContenido();

    std::weak_ptr<qint64> m_pHasta;                       // end of the data that the last step would remove
    // Path of a new file whose creation was undone while it was open. close() deletes the file if it is empty.
    QString m_szSobra;
    // True: the old content was restored while the file was open. The next write empties the file again.
    bool m_bRepuesto = false;
};
