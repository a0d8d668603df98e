#pragma once
#include "formula/vcformula.h"
#include "processes/vcprocesadorpropio.h"
#include "shell/itemviews/vcmodel.h"
#include "vccampolista.h"
#include <QCache>
#include <QIcon>

class VCFicha;
class VCProcesadorListaClient;
class VCTabladir;

// One text and one icon for each record of a list. Lists, boxes and the editors of cells show it.
class VCListProModel : public VCModel
{
    Q_OBJECT
public:
    explicit VCListProModel(QObject *pParent = nullptr);
    ~VCListProModel() override;

    // Take the processor. The icon's path may be empty.
    void Init(VCProcesadorListaClient *pLista, QString const &szCampo, QString const &szCampoIcono = QString());
    void Init(VCProcesadorListaClient *pLista, VCFormula const &formula, QString const &szCampoIcono);
    void SetIconoVacio(QIcon const &icono);               // of records without a picture; all icons get its size

    int rowCount(QModelIndex const &parent = QModelIndex()) const override;
    int columnCount(QModelIndex const & = QModelIndex()) const override { return 1; }
    QVariant data(QModelIndex const &index, int nRole) const override;

    void Reset();                                         // the list was changed elsewhere
    void Repinta() { onFichasLeidas(0, rowCount() - 1); } // its records were
    void SetTabladir(VCTabladir *pTabladir, bool bOrdenar);              // takes the list over; the next three don't
    void AddTabladir(VCTabladir *pTabladir);
    void RemoveTabladir(VCTabladir *pTabladir);
    void CruzarTabladir(VCTabladir *pTabladir);
    unsigned int AddDir(unsigned int nDir);               // its place; all bits set when it was there already
    bool RemoveAt(unsigned int nPosicion);
    unsigned int GetDir(QModelIndex const &index) const;  // 0 without one
    VCFicha *GetFicha(QModelIndex const &index) const;    // read; valid until the next one is. Null when that fails

    VCProcesadorListaClient *GetLista() const { return m_pLista.get(); }

private:
    void InitBasico(VCProcesadorListaClient *pLista, QString const &szCampoIcono);
    void onFichasLeidas(int nPrimera, int nUltima);
    QIcon ConstruirIcono(QImage imagen) const;
    template <typename Cambio> void Cambia(Cambio cambio);

    VCProcesadorPropio<VCProcesadorListaClient> m_pLista;
    QString m_szCampo;                                    // the path that is shown; empty: the formula
    VCCampoLista m_campo;
    VCFormula m_formula;
    VCCampoLista m_campoIcono;
    QIcon m_iconoVacio;
};
