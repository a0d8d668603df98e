#pragma once
#include "shell/itemviews/vctreemodel.h"

class QDir;
class VCBankDir;
class VCBankItem;

// The file bank of one box, for editing, or the banks of several boxes, to choose from. Rows point to the banks' items:
// after replacing these, call setBankDir() again.
class VCBankDirModel : public VCTreeModel
{
    Q_OBJECT
public:
    enum ENodo { eNodoNinguno = -1, eNodoCarpeta, eNodoFichero };

    explicit VCBankDirModel(QObject *pParent = nullptr);

    void setBankDir(VCBankDir *pDir, bool bConRaiz);
    void setBankDir(QList<VCBankDir const *> const &bancos);
    bool EsEditable() const;                                 // false: several banks, or the box isn't locked

    int getTipoNodo(QModelIndex const &index) const;
    VCBankItem *getBankItem(QModelIndex const &index) const;
    QIcon getIconItem(QModelIndex const &index) const;
    QIcon getIconItem(VCBankItem const *pItem) const;
    static QString GetPathIconItem(VCBankItem const *pItem);
    QModelIndex GetIndexByPath(QString const &szPath) const; // the last item of the path that exists

    // Functions with a result return the new row, or an invalid index if they changed nothing. An invalid index
    // as destination stands for the bank's root.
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
    void sendaCambiada();                                    // an item's path and the references to it have changed
    void nombreRechazado(QString const &szNombre);           // the name is invalid, or taken in that folder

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

    VCBankDir *m_pBankDir = nullptr;                         // null if several banks are shown
    QList<VCBankDir const *> m_aRaices;                      // banks that have a row of their own
};
