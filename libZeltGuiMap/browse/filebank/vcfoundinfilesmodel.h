#pragma once
#include "editviews/base/objetovivo.h"
#include "shell/itemviews/vctreemodel.h"
#include <unordered_map>

class VCBankItem;
class VCFoundInFile;
class VCMapCaja;
class VCMapObjeto;

// Finds and replaces a text in the files of a box's bank and in its JavaScript handlers: a row for each that holds it, and
// under that one for each place. Rows name what they show, so they outlive it, and follow it to another name.
class VCFoundInFilesModel : public VCTreeModel
{
    Q_OBJECT
public:
    explicit VCFoundInFilesModel(QObject *pParent = nullptr);
    ~VCFoundInFilesModel() override;

    void SetCaja(VCMapCaja const *pCaja);
    void Limpiar();
    // True when there was anything. Replacing touches only the box itself, and only while it is held; it sends no notice.
    bool BuscarEnContenidoFiles(QString const &szTexto, Qt::CaseSensitivity eMayusculas, bool bHeredadas);
    bool ReemplazarEnContenidoFiles(QString const &szTexto, Qt::CaseSensitivity eMayusculas, QString const &szNuevo);
    QString const &GetTexto() const { return m_szTexto; }    // what stands at the places found
    bool HayResultados() const { return !m_aHallados.isEmpty(); }
    bool HayMasDeUnResultado() const;                        // there is a place to go to
    void onObjetoDeleted(VCMapObjeto const *pObjeto);        // before it goes
    void SigueTextos();                                      // looks again in those that have been edited since

    VCFoundInFile *getFoundInFile(QModelIndex const &index) const;
    static VCMapObjeto *GetManejador(VCFoundInFile const *pHallado);         // null for a file, and once it is gone
    static QByteArray GetContenido(VCFoundInFile const *pHallado);           // null once that is gone
    QModelIndex CalculaIndex(int nHallado, int nLugar) const;

    void CargarNodo(VCTreeItem *pItem) const override;
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;

private:
    enum ENodo { eNodoHallado, eNodoLugar };
    struct Origen                                            // what a hit was found in; null once that is gone
    {
        VCObjetoVivo manejador;
        QPointer<VCBankItem> fichero;
        QByteArray baTexto;                                  // its places are those of this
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
