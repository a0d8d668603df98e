#pragma once
#include "shell/itemviews/vctreemodel.h"

class QDir;
class VCBankDir;
class VCBankItem;

// The file bank of one box, to edit it, or those of several side by side, to choose from. It holds the banks' own items:
// whoever replaces these sets the bank again.
class VCBankDirModel : public VCTreeModel
{
    Q_OBJECT
public:
    enum ENodo { eNodoNinguno = -1, eNodoCarpeta, eNodoFichero };

    explicit VCBankDirModel(QObject *pParent = nullptr);

    void setBankDir(VCBankDir *pDir, bool bConRaiz);
    void setBankDir(QList<VCBankDir const *> const &bancos);
    bool EsEditable() const;                                 // one bank, whose box is locked for editing

    int getTipoNodo(QModelIndex const &index) const;
    VCBankItem *getBankItem(QModelIndex const &index) const;
    QIcon getIconItem(QModelIndex const &index) const;
    QIcon getIconItem(VCBankItem const *pItem) const;
    static QString GetPathIconItem(VCBankItem const *pItem);
    QModelIndex GetIndexByPath(QString const &szPath) const; // as far as the path exists

    // These give the new row, an invalid index when nothing happened. An invalid place is the bank's root.
    QModelIndex NuevaCarpeta(QModelIndex const &carpeta);
    QModelIndex NuevoFichero(QModelIndex const &carpeta, char const *pszExtension);
    QModelIndex ImportarDir(QModelIndex const &junto, QDir const &dir, QStringList *pOmitidos = nullptr);
    QModelIndex ImportarFichero(QModelIndex const &junto, QString const &szPath);
    QModelIndex MoverItem(QModelIndex const &origen, QModelIndex const &junto);
    void EliminarItemAt(QModelIndex const &index);

    void CargarNodo(VCTreeItem *pItem) const override;
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
    bool setData(QModelIndex const &index, QVariant const &valor, int nRole = Qt::EditRole) override;
    Qt::ItemFlags flags(QModelIndex const &index) const override;

signals:
    void sendaCambiada();                                    // all that names the file or folder has followed
    void nombreRechazado(QString const &szNombre);           // it is no name, or taken in that folder

private:
    enum EColumna { eNombre, eModificado, eSize };

    void Reinicia(VCBankDir *pDir, QList<VCBankDir const *> const &raices);
    void CargarHijosNodoDir(VCTreeItem *pItem, VCBankDir const *pDir) const;
    bool EsItemEditable(QModelIndex const &index) const;
    VCBankDir *GetDir(VCTreeItem const *pCarpeta) const;
    VCTreeItem *GetDestino(QModelIndex const &junto) const;
    QModelIndex MuestraUltimo(VCTreeItem *pCarpeta);
    void QuitaFila(VCTreeItem *pItem);
    void SigueSenda(QString const &szAntes, VCBankItem const *pItem);
    QVariant GetTexto(VCBankItem const *pItem, int nColumna) const;

    VCBankDir *m_pBankDir = nullptr;                         // null side by side
    QList<VCBankDir const *> m_aRaices;                      // the banks that have a row of their own
};
