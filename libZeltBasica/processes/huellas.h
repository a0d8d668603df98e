#pragma once
#include <QFile>
#include <QVariant>
#include <memory>
#include <optional>

class QSettings;

// What a run leaves on its computer beside its records, told to VCIntento as steps of the transaction that they belong to.

bool MueveFichero(QString const &szOrigen, QString const &szDestino);       // also to another disk
bool MueveFichero(QFile &fichero, QString const &szDestino);                // this one and the next two know why not
bool CopiaFichero(QFile &fichero, QString const &szDestino);
bool EliminaFichero(QFile &fichero);                                        // it is put aside until that is settled, unless it is too large
bool MueveCarpeta(QString const &szOrigen, QString const &szDestino);
bool CopiaFichero(QString const &szOrigen, QString const &szDestino);
bool EliminaFichero(QString const &szSenda);
bool CreaCarpeta(QString const &szSenda, bool bCompleta);                   // with the parents, as the next one
bool EliminaCarpeta(QString const &szSenda, bool bCompleta);
bool CambiaDirectorio(QString const &szSenda);
void CambiaAjuste(QSettings &ajustes, QString const &szEntrada, std::optional<QVariant> const &valor);         // without one it goes

// What a run adds to a file goes back, too, unless somebody has written behind it; a file that it has emptied holds again what it held.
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

    std::weak_ptr<qint64> m_pHasta;                       // the end of what its last step takes back
    QString m_szSobra;                                    // its path, once the transaction that made it is undone: it goes at the end if it is empty
    bool m_bRepuesto = false;                             // it holds again what it held: its script goes on, and writes it anew
};
