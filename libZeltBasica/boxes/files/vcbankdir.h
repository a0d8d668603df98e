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
    static constexpr int NivelesMaximos = 500;                       // of nested folders that an image may hold

    explicit VCBankDir(VCBankItem *pParent) : VCBankItem(true, pParent) {}
    VCBankDir &operator=(VCBankDir const &otra);                     // deep
    ~VCBankDir() override { DeleteAllItems(); }

    bool LoadBinary(QDataStream &flujo) override;
    void SaveBinary(QDataStream &flujo) const override;

    QList<VCBankItem *> const &GetItems() const { return m_items; }
    bool ExisteItemName(QString const &szNombre) const;              // ignoring case
    VCBankItem *GetItem(QString const &szNombre) const;
    VCBankItem *GetItemFromPath(QString const &szPath) const;        // relative to this folder
    int GetIndexItem(VCBankItem *pItem) const { return m_items.indexOf(pItem); }
    bool EsDescendiente(VCBankDir const *pDir) const;                // pDir lies below this one

    VCBankDir *NewItemDir();                                         // these two: unnamed, nothing is marked
    VCBankFile *NewItemFile();
    VCBankDir *NewItemDir(QString const &szNombre);                  // these two: numbered when the name is taken
    VCBankFile *NewItemFile(QString const &szNombre);
    void DeleteAllItems();
    void DeleteItem(unsigned int nIndice);
    bool MoverItem(int nIndice, VCBankDir *pDestino);
    void sort();                                                     // and all folders below
    void Migracion7_11_to_7_12_MarcarItemsSalvablesOnDiskClient();

    // Without links and what can't be read: those go into the list.
    bool ImportDirFromDisco(QDir dir, QStringList *pOmitidos = nullptr);
    bool ImportFileFromDisco(QString const &szPath);
    bool ExportToDisco(QDir dirPadre, bool bSoloMarcados) const;

    // The caller owns the records.
    bool BuscarEnContenidoFiles(QString const &szTexto, QList<VCFoundInFile *> &hallados, Qt::CaseSensitivity eMayusculas) const;
    bool ReemplazarEnContenidoFiles(QString const &szTexto, QList<VCFoundInFile *> &hallados, Qt::CaseSensitivity eMayusculas, QString const &szNuevo);

    VCMapCaja const *m_pCaja = nullptr;                              // of a root: the box that must allow changes

private:
    template <typename Item> Item *Inserta(Item *pItem);

    QList<VCBankItem *> m_items;                                     // owned
};
