#pragma once
#include "controls/vcpvcontrollistpro.h"

class VCPaginaQML;
class VQmlListModel;

// A list that consists of a QML page. The page uses the model as theListModel. If an item of the page has the object
// name "theListView", its signals selectionChanged(int) and itemActivated(int) report what the user does, and its
// currentIndex is set to the current record.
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
    QObject *GetAuxModelFromArray(QString const &szNameModel, int nIndex) override;      // model of that row; kept while shown

protected:
    int GetFilaActual() const override;

protected slots:
    void onSelectChanged(int nCurrent);
    void onItemActivated(int nSelect);
    void onItemClicked(QModelIndex const &index);
    void onItemDoubleClicked(QModelIndex const &index);

private:
    // A model for each row, created when the page first requests it.
    struct VCModelosPorFila
    {
        VCMapObjeto const *pAuxModel;
        QHash<unsigned int, VQmlListModel *> porFicha;
        QList<unsigned int> pedidas;                      // record numbers of the models, last requested at the end

        void Pide(unsigned int nDir);
    };

    VQmlListModel *GetModelo() const;
    void InitAuxModels();
    void ConectaVista();
    void MuestraActual();
    void onResetKorlanModel();
    void onRowsRemovedKorlanModel(QModelIndex const &parent, int nInicio, int nFin);

    std::unique_ptr<VCPaginaQML> m_pPagina;
    QPointer<QObject> m_pVista;                           // item "theListView" of the page; null: none
    QMap<QString, VQmlListModel *> m_modelos;             // this and the next: by name in the page; children of m_pPagina
    QMap<QString, VCModelosPorFila> m_modelosPorFila;
    unsigned int m_nDirAvisada = 0;                       // current record when the handlers last ran
    bool m_bMostrandoActual = false;                      // true: a signal of the page isn't a selection by the user
};
