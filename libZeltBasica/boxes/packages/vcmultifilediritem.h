#pragma once
#include <QDateTime>
#include <QList>

class QDataStream;
class QFileInfo;

// A file or folder in an archive. Names are case-sensitive, and may occur several times: searches return the first.
class VCMultiFileDirItem
{
public:
    enum EEstilo : quint16 { Carpeta = 1, SoloLectura = 2, Oculto = 4, Comprimido = 8 };

    explicit VCMultiFileDirItem(VCMultiFileDirItem *pPadre) : m_pPadre(pPadre) {}
    virtual ~VCMultiFileDirItem() { qDeleteAll(m_items); }
    Q_DISABLE_COPY(VCMultiFileDirItem)

    // Load and save the item and all items below, but without their times. LoadBinary() keeps
    // existing children and adds those that it reads.
    virtual void LoadBinary(QDataStream &flujo);
    virtual void SaveBinary(QDataStream &flujo) const;

    void InitFrom(QFileInfo const &info);
    static quint16 GetEstilosFromFileInfo(QFileInfo const &info);
    bool EsCarpeta() const { return m_nEstilos & Carpeta; }

    VCMultiFileDirItem *NewItem();
    VCMultiFileDirItem *NewItemCarpeta(QString const &szNombre);
    // szPath is separated by "/". Missing folders are created.
    VCMultiFileDirItem *NewItemFile(QString const &szPath, quint16 nEstilos, qint64 nPosicion, qint64 nSizePack, qint64 nSize,
                                    QDateTime const &dtModificado);
    VCMultiFileDirItem *GetItemCarpeta(QString const &szNombre) const;
    VCMultiFileDirItem *GetItem(QString const &szNombre) const;
    VCMultiFileDirItem *GetItemFromPath(QString const &szPath) const;
    void DeleteItem(unsigned int nIndex);
    qint64 CalculaSizePackItems(bool bRecursivo) const;

    VCMultiFileDirItem *m_pPadre;
    QString m_szNombre;
    quint16 m_nEstilos = 0;
    qint64 m_nPosicion = 0;                              // where its data begins in the archive
    qint64 m_nSizePack = 0;                              // bytes of its data in the archive
    qint64 m_nSize = 0;
    QDateTime m_dtModificado;
    QList<VCMultiFileDirItem *> m_items;                 // owned

private:
    void Lee(QDataStream &flujo, int nNivel);
};
