#pragma once
#include "editviews/base/objetovivo.h"
#include "shell/itemviews/vctreemodel.h"
#include <unordered_map>

class VCBankItem;
class VCFoundInFile;
class VCMapCaja;
class VCMapObjeto;

// Finds and replaces a text in the files of a box's bank and in its JavaScript handlers. Each file or handler that
// contains the text has a row, and below it a row for each place. Rows refer to files and handlers by name, so these can
// be deleted; if one is renamed, its row follows.
class VCFoundInFilesModel : public VCTreeModel
{
    Q_OBJECT
public:
    explicit VCFoundInFilesModel(QObject *pParent = nullptr);
    ~VCFoundInFilesModel() override;

    void SetCaja(VCMapCaja const *pCaja);
    void Limpiar();
    // True: the text was found. Replacing changes only the box itself, and only if it is locked. It sends no notice.
    bool BuscarEnContenidoFiles(QString const &szTexto, Qt::CaseSensitivity eMayusculas, bool bHeredadas);
    bool ReemplazarEnContenidoFiles(QString const &szTexto, Qt::CaseSensitivity eMayusculas, QString const &szNuevo);
    QString const &GetTexto() const { return m_szTexto; }    // the text found; after replacing: the new one
    bool HayResultados() const { return !m_aHallados.isEmpty(); }
    bool HayMasDeUnResultado() const;                        // true also for a single place
    void onObjetoDeleted(VCMapObjeto const *pObjeto);        // call this before the object is deleted
    void SigueTextos();                                      // searches edited files and handlers again

    VCFoundInFile *getFoundInFile(QModelIndex const &index) const;
    static VCMapObjeto *GetManejador(VCFoundInFile const *pHallado);         // null for a file, or if the handler was deleted
    static QByteArray GetContenido(VCFoundInFile const *pHallado);           // null if the file or handler was deleted
    QModelIndex CalculaIndex(int nHallado, int nLugar) const;

    void CargarNodo(VCTreeItem *pItem) const override;
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;

private:
    enum ENodo { eNodoHallado, eNodoLugar };
    struct Origen                                            // file or handler with a hit; null if it was deleted
    {
        VCObjetoVivo manejador;
        QPointer<VCBankItem> fichero;
        QByteArray baTexto;                                  // the text that the hit's places refer to
    };

    template <typename Busca> bool Rehaz(QString const &szTexto, Qt::CaseSensitivity eMayusculas, Busca busca);
    template <typename Busca> void RecorreManejadores(VCMapCaja const *pCaja, Busca busca);
    void BuscarEnContenidoFilesDeLaCaja(VCMapCaja const *pCaja, QString const &szTexto, Qt::CaseSensitivity eMayusculas);
    void SigueNombre(VCFoundInFile *pHallado) const;
    static QVariant GetDataHallado(VCFoundInFile const *pHallado, int nRole);
    static QString GetLinea(VCFoundInFile const *pHallado, int nLinea);

    QPointer<VCMapCaja const> m_pCaja;
    QList<VCFoundInFile *> m_aHallados;                      // owned
    std::unordered_map<VCFoundInFile const *, Origen> m_origenes;
    QString m_szTexto;
    Qt::CaseSensitivity m_eMayusculas = Qt::CaseInsensitive;
};
