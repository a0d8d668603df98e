#pragma once
#include "protocol/comprime.h"
#include "vcmultifilediritem.h"
#include <QFile>

class QProgressBar;

// An archive of many files. It has no directory, only one item after the other: a header of 24 bytes, the path in Latin-1
// and the data, uncompressed or in compressed chunks. The file is open only during an operation. Not thread-safe.
class VCMultiFileRun
{
public:
    explicit VCMultiFileRun(QString const &szPath);
    virtual ~VCMultiFileRun() = default;

    bool LoadDir();                                      // call it once; also lists a truncated last item
    bool EsCopiaSeguridad() const;
    bool LimpiarFileDisco();
    static char const *GetPathInstanciasInfo() { return "instancias.inf"; }

    // nNivel: 0 doesn't compress, 1 to 9 compress, -1 is the default level. If a file can't be added, for example because
    // its path isn't Latin-1 or is too long, the archive stays unchanged.
    bool AgregarFile(QString const &szPathDisco, QString const &szPath, int nNivel);
    bool AgregarFile(QFile &origen, QString const &szPath, int nNivel);      // from its current position on
    bool AgregarFile(QByteArray const &datos, QString const &szPath, int nNivel);
    void AgregarDir(QString const &szCarpeta, QString const &szPrefijo, int nNivel);     // without links and hidden files

    // False: the item is missing, or couldn't be extracted completely. A damaged item is extracted as far as it can be
    // read. The functions for byte arrays append to them, up to 512 MiB.
    bool ExtractFile(VCMultiFileDirItem const *pItem, QString const &szPathDisco, QProgressBar *pBarra);
    bool ExtractFile(VCMultiFileDirItem const *pItem, QByteArray &datos, QProgressBar *pBarra);
    bool ExtractFile(QString const &szPath, QString const &szPathDisco);
    bool ExtractFile(QString const &szPath, QByteArray &datos);

    VCMultiFileDirItem m_root {nullptr};

private:
    struct Cabecera;
    bool Agrega(QIODevice &origen, QString const &szPath, Cabecera cabecera, int nNivel, qint64 nTrozo);
    bool Copia(QIODevice &origen, qint64 nBytes);
    bool Comprime(QIODevice &origen, qint64 nBytes, int nNivel, qint64 nTrozo);
    bool Extrae(VCMultiFileDirItem const &item, QIODevice &destino, qint64 nMaximo, QProgressBar *pBarra);

    QFile m_fichero;
    VCEspacio m_claros;                                  // buffers for one chunk each, used for all items
    VCEspacio m_comprimidos;
};
