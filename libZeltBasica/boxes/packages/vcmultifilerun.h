#pragma once
#include "protocol/comprime.h"
#include "vcmultifilediritem.h"
#include <QFile>

class QProgressBar;

// Many files in one. There is no directory: only item after item, each a header of 24 bytes, its path in Latin-1 and its
// data, as they are or in compressed chunks. The file is open only during an operation; one thread at a time.
class VCMultiFileRun
{
public:
    explicit VCMultiFileRun(QString const &szPath);
    virtual ~VCMultiFileRun() = default;

    bool LoadDir();                                      // once; an item cut short at the end is listed too
    bool EsCopiaSeguridad() const;
    bool LimpiarFileDisco();
    static char const *GetPathInstanciasInfo() { return "instancias.inf"; }

    // nNivel: 0 stores, 1 to 9 compress, -1 the usual. What fails, also a path that Latin-1 or the header can't hold,
    // leaves the archive as it was.
    bool AgregarFile(QString const &szPathDisco, QString const &szPath, int nNivel);
    bool AgregarFile(QFile &origen, QString const &szPath, int nNivel);      // from its position on
    bool AgregarFile(QByteArray const &datos, QString const &szPath, int nNivel);
    void AgregarDir(QString const &szCarpeta, QString const &szPrefijo, int nNivel);     // without links and hidden files

    // False when the item is cut or damaged: what could be saved of it is written all the same. Byte arrays are appended to,
    // by 512 MiB at most.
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
    VCEspacio m_claros;                                  // one chunk each, kept from item to item
    VCEspacio m_comprimidos;
};
