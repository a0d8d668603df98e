#pragma once
#include "model/values/vcidentificadorref.h"
#include <QMenu>

class VCMapCaja;
class VCMapObjeto;
enum class EMIOrigenDeDatos : qint8;

// The processes of a box, and of those it inherits, that can run on some data. It only tells which one is chosen.
class VCMenuProcesos : public QMenu
{
    Q_OBJECT
public:
    explicit VCMenuProcesos(QWidget *pParent = nullptr) : VCMenuProcesos(QString(), pParent) {}
    VCMenuProcesos(QString const &szTitulo, QWidget *pParent);

    // A menu without a title gets that of the origin.
    void SetOrigenNinguno(VCMapCaja const *pCaja);
    void SetOrigenFicha(VCMapCaja const *pCaja, VCMapObjeto const *pTabla);
    void SetOrigenFicha(VCMapCaja const *pCaja, VCIdentificadorRef const &tabla);
    void SetOrigenLista(VCMapCaja const *pCaja, VCMapObjeto const *pTabla);
    void SetOrigenLista(VCMapCaja const *pCaja, VCIdentificadorRef const &tabla);

public slots:
    void CreateActions();                                 // before it is shown, when its origin is a new one
    void OnEjecutaProceso(QAction *pAction);

signals:
    void EjecutaProceso(const VCMapObjeto *pMapProceso);

private:
    void SetOrigen(EMIOrigenDeDatos eOrigen, VCMapCaja const *pCaja, VCIdentificadorRef const &tabla, QString const &szTitulo);

    EMIOrigenDeDatos m_eOrigen {};
    VCMapCaja const *m_pCaja = nullptr;                   // not owned
    VCIdentificadorRef m_tabla;
    bool m_bAntiguo = true;
};
