#pragma once
#include "shell/itemviews/vctreemodel.h"
#include <QDir>

class VCCarpetaCompartida;
class VCDosDir;

// The folders that a server shares, with their directories and files. The contents of a node are listed when it is first
// opened. Listing and editing wait for the server's reply, and show the user why they failed.
class VCDosDirModel : public VCTreeModel
{
    Q_OBJECT
public:
    static constexpr unsigned char TodasLasCarpetas = 23;                // combined VCCarpetaCompartida::EFiltro

    explicit VCDosDirModel(QObject *pParent = nullptr);
    ~VCDosDirModel() override;

    void SetInfo(QString const &szServidor, QString const &szEnganche, unsigned char nTipos, QDir::Filters filtros,
                 QDir::SortFlags orden);

    void CargarNodo(VCTreeItem *pItem) const override;
    bool hasChildren(QModelIndex const &parent = QModelIndex()) const override;      // true for nodes that aren't listed yet
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;

    bool GetPath(QModelIndex const &index, QString &szPath) const;
    bool EsFichero(QModelIndex const &index) const;
    bool GetNombreCarpetaCompartida(QModelIndex const &index, QString &szNombre) const;
    bool GetFicherosHijos(QModelIndex const &index, QStringList &aszFicheros);       // only files listed so far
    QModelIndex GetIndexDirectorioHijo(QString const &szNombre, QModelIndex const &padre) const;
    QModelIndex GetIndexHijo(QString const &szNombre, QModelIndex const &padre) const;       // a shared folder, directory or file

    // These functions don't change the server.
    bool ExisteCarpetaCompartida(QString const &szNombre) const;
    void GetCarpetasDestinoCopias(QList<VCCarpetaCompartida *> &carpetas);           // appends; the model owns the folders
    void AddCarpetaCompartida(VCCarpetaCompartida const &carpeta);
    void DelCarpetaCompartida(QModelIndex const &index);
    void ModCarpetaCompartida(QString const &szNombre, VCCarpetaCompartida const &carpeta);

    void Relee(QModelIndex const &index);                                // lists a folder or directory again
    bool AddDirectorio(QModelIndex const &padre, QString const &szNombre);
    bool ModDirectorio(QModelIndex const &index, QString const &szNombre);           // returns true also if index is no directory
    bool DelDirectorio(QModelIndex const &index);
    bool DelFichero(QModelIndex const &index);
    // Deletes the files first, then the directories in their order. actual returns a directory that contained deleted
    // nodes, or an invalid index if that was a shared folder. Always returns false: the rows show what couldn't be deleted.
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
    mutable QList<VCDosDir *> m_aListados;               // owned until SetInfo(), as rows point to their entries
};
