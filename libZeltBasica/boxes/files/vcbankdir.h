#pragma once
#include "vcbankitem.h"
#include <QList>

class QDir;
class VCBankFile;
class VCFoundInFile;

class VCBankDir : public VCBankItem
{
    Q_OBJECT
public:
    static constexpr int NivelesMaximos = 500;                       // maximum folder depth accepted by LoadBinary()

    explicit VCBankDir(VCBankItem *pParent) : VCBankItem(true, pParent) {}
    VCBankDir &operator=(VCBankDir const &otra);                     // deep copy
    ~VCBankDir() override { DeleteAllItems(); }

    bool LoadBinary(QDataStream &flujo) override;
    void SaveBinary(QDataStream &flujo) const override;

    QList<VCBankItem *> const &GetItems() const { return m_items; }
    bool ExisteItemName(QString const &szNombre) const;              // ignoring case
    VCBankItem *GetItem(QString const &szNombre) const;
    VCBankItem *GetItemFromPath(QString const &szPath) const;        // relative to this folder
    int GetIndexItem(VCBankItem *pItem) const { return m_items.indexOf(pItem); }
    bool EsDescendiente(VCBankDir const *pDir) const;                // true: pDir is somewhere below this folder

    VCBankDir *NewItemDir();                                         // these two: no name yet; don't mark the box as modified
    VCBankFile *NewItemFile();
    VCBankDir *NewItemDir(QString const &szNombre);                  // these two: add a number if the name exists
    VCBankFile *NewItemFile(QString const &szNombre);
    void DeleteAllItems();
    void DeleteItem(unsigned int nIndice);
    bool MoverItem(int nIndice, VCBankDir *pDestino);
    void sort();                                                     // also sorts all folders below
    void Migracion7_11_to_7_12_MarcarItemsSalvablesOnDiskClient();

    // Skips symbolic links and what can't be read, and adds their paths to pOmitidos.
    bool ImportDirFromDisco(QDir dir, QStringList *pOmitidos = nullptr);
    bool ImportFileFromDisco(QString const &szPath);
    bool ExportToDisco(QDir dirPadre, bool bSoloMarcados) const;

    // The caller owns the VCFoundInFile objects.
    bool BuscarEnContenidoFiles(QString const &szTexto, QList<VCFoundInFile *> &hallados, Qt::CaseSensitivity eMayusculas) const;
    bool ReemplazarEnContenidoFiles(QString const &szTexto, QList<VCFoundInFile *> &hallados, Qt::CaseSensitivity eMayusculas, QString const &szNuevo);

    VCMapCaja const *m_pCaja = nullptr;                              // only in the root: the box, which must be locked for changes

private:
    template <typename Item> Item *Inserta(Item *pItem);

    QList<VCBankItem *> m_items;                                     // owned
};
