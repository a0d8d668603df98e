#pragma once
#include "model/values/vcidentificadorref.h"
#include <QMenu>

class VCMapCaja;
class VCMapObjeto;
enum class EMIOrigenDeDatos : qint8;

// Menu with the processes, of a box and of the boxes it inherits, that can run on a record, on a list or without data.
// Doesn't run the chosen process, but emits EjecutaProceso().
class VCMenuProcesos : public QMenu
{
    Q_OBJECT
public:
    explicit VCMenuProcesos(QWidget *pParent = nullptr) : VCMenuProcesos(QString(), pParent) {}
    VCMenuProcesos(QString const &szTitulo, QWidget *pParent);

    // Choose what the listed processes run on: no data, a record or a list. A menu without a title gets a suitable one.
    void SetOrigenNinguno(VCMapCaja const *pCaja);
    void SetOrigenFicha(VCMapCaja const *pCaja, VCMapObjeto const *pTabla);
    void SetOrigenFicha(VCMapCaja const *pCaja, VCIdentificadorRef const &tabla);
    void SetOrigenLista(VCMapCaja const *pCaja, VCMapObjeto const *pTabla);
    void SetOrigenLista(VCMapCaja const *pCaja, VCIdentificadorRef const &tabla);

public slots:
    void CreateActions();                                 // for aboutToShow(); does nothing if the data are the same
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
