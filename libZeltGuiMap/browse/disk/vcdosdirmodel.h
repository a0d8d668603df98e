#pragma once
#include "shell/itemviews/vctreemodel.h"
#include <QDir>

class VCCarpetaCompartida;
class VCDosDir;

// The folders that a server shares, with their directories and files. A node is listed when it is first opened; that and
// every edit wait for the server, and what fails there has been reported.
class VCDosDirModel : public VCTreeModel
{
    Q_OBJECT
public:
    static constexpr unsigned char TodasLasCarpetas = 23;                // a sum of VCCarpetaCompartida::EFiltro

    explicit VCDosDirModel(QObject *pParent = nullptr);
    ~VCDosDirModel() override;

    void SetInfo(QString const &szServidor, QString const &szEnganche, unsigned char nTipos, QDir::Filters filtros,
                 QDir::SortFlags orden);

    void CargarNodo(VCTreeItem *pItem) const override;
    bool hasChildren(QModelIndex const &parent = QModelIndex()) const override;      // without asking the server
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;

    bool GetPath(QModelIndex const &index, QString &szPath) const;
    bool EsFichero(QModelIndex const &index) const;
    bool GetNombreCarpetaCompartida(QModelIndex const &index, QString &szNombre) const;
    bool GetFicherosHijos(QModelIndex const &index, QStringList &aszFicheros);       // those listed so far
    QModelIndex GetIndexDirectorioHijo(QString const &szNombre, QModelIndex const &padre) const;
    QModelIndex GetIndexHijo(QString const &szNombre, QModelIndex const &padre) const;       // of any kind, at any level

    // These change the model alone.
    bool ExisteCarpetaCompartida(QString const &szNombre) const;
    void GetCarpetasDestinoCopias(QList<VCCarpetaCompartida *> &carpetas);           // appends; they stay the model's
    void AddCarpetaCompartida(VCCarpetaCompartida const &carpeta);
    void DelCarpetaCompartida(QModelIndex const &index);
    void ModCarpetaCompartida(QString const &szNombre, VCCarpetaCompartida const &carpeta);

    void Relee(QModelIndex const &index);                                // lists a folder or directory again
    bool AddDirectorio(QModelIndex const &padre, QString const &szNombre);
    bool ModDirectorio(QModelIndex const &index, QString const &szNombre);           // true also for what is no directory
    bool DelDirectorio(QModelIndex const &index);
    bool DelFichero(QModelIndex const &index);
    // Files first, then directories in the order given. actual ends on the directory that held them. Always false: the rows
    // show what is left.
    bool DelNodos(QList<QModelIndex> const &nodos, QModelIndex &actual);

private:
    enum ENodo { eCarpeta, eDirectorio, eFichero };

    void ClearInfo();
    bool Es(QModelIndex const &index, ENodo eNodo) const;
    VCDosDir *Lista(VCTreeItem const *pItem) const;
    static void CuelgaEntradas(VCTreeItem *pItem, VCDosDir const *pListado);
    void QuitaFila(QModelIndex const &index);

    QString m_szServidor;
    QString m_szEnganche;
    QDir::Filters m_filtros;
    QDir::SortFlags m_orden;
    QList<VCCarpetaCompartida *> m_aCarpetas;            // owned
    mutable QList<VCDosDir *> m_aListados;               // owned; all are kept until SetInfo, so that no row outlives its entry
};
