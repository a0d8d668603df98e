#pragma once
#include "controls/vcpvcontrollistpro.h"

class VCPaginaQML;
class VQmlListModel;

// A list whose face is a QML page, which gets it as theListModel. The item that the page names "theListView" tells of the
// user with its signals selectionChanged(int) and itemActivated(int), and its currentIndex follows the current record.
class VCPVControlListaQML : public VCPVControlListPro
{
    Q_OBJECT
public:
    explicit VCPVControlListaQML(QWidget *pParent = nullptr);
    ~VCPVControlListaQML() override;

    bool Init(VCProcesadorListaClient *pProcesador) override;
    QWidget *GetWidgetMain() override;
    void Refrescar() override;
    void SetCurrentPundir(unsigned int nPosicion) override;

    void CargarAuxModel(QString const &szNameModel, unsigned int nPosicion) { CargarAuxModel(m_modelos.value(szNameModel), nPosicion); }
    void CargarAuxModel(VQmlListModel *pModelo, unsigned int nPosicion);
    void CargarAllAuxModelsOnSelectChanged(unsigned int nPosicion);

public slots:
    void onFichaModificada(unsigned int nDir) override;
    void LoadAuxModel(QString const &szNameModel) override { CargarAuxModel(szNameModel, GetCurrentPundir()); }
    QObject *GetAuxModelFromArray(QString const &szNameModel, int nIndex) override;      // of that row; kept while a view shows it

protected:
    int GetFilaActual() const override;

protected slots:
    void onSelectChanged(int nCurrent);
    void onItemActivated(int nSelect);
    void onItemClicked(QModelIndex const &index);
    void onItemDoubleClicked(QModelIndex const &index);

private:
    // A model for each row, made when the page first asks for it.
    struct VCModelosPorFila
    {
        VCMapObjeto const *pAuxModel;
        QHash<unsigned int, VQmlListModel *> porFicha;
        QList<unsigned int> pedidas;                      // their records, the last one asked for at the end

        void Pide(unsigned int nDir);
    };

    VQmlListModel *GetModelo() const;
    void InitAuxModels();
    void ConectaVista();
    void MuestraActual();
    void onResetKorlanModel();
    void onRowsRemovedKorlanModel(QModelIndex const &parent, int nInicio, int nFin);

    std::unique_ptr<VCPaginaQML> m_pPagina;
    QPointer<QObject> m_pVista;                           // the page's; null when it names none
    QMap<QString, VQmlListModel *> m_modelos;             // these two: by their name in the page, whose children they are
    QMap<QString, VCModelosPorFila> m_modelosPorFila;
    unsigned int m_nDirAvisada = 0;                       // the current record when handlers last heard of one
    bool m_bMostrandoActual = false;                      // what the page says meanwhile is no choice of the user's
};
