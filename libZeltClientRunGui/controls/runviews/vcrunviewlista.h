#pragma once
#include "shell/menus/vcmenulistas.h"
#include "vcrunview.h"

class VCMapObjeto;
class VCMenuProcesos;
class VCModeloDeLista;
class VCProcesador;
class VCTabladir;

// Base of those that show one list: its commands, and the processes of its table.
class VCRunViewLista : public VCRunView
{
    Q_OBJECT
public:
    using VCRunView::VCRunView;

    virtual VCModeloDeLista *GetModelo() const = 0;
    virtual int GetCurrentIndex() const = 0;              // place in the list; -1: none
    virtual bool GetMultiSeleccion(VCTabladir *pTabladir) const = 0;         // fills it; false when nothing is selected

public slots:
    virtual void SelectRow(int nRow) = 0;                 // place in the list
    void SelectRowFirst() { SelectRow(0); }
    void SelectRowLast();
    void onInvertirOrden();                               // the current record stays so
    void onFiltrar();
    void onOrdenar();
    void onQuitar();
    void onModificarCampo();
    void onModificarCampoSi();
    void OnEjecutaProcesoDeFicha(const VCMapObjeto *pMapProceso);            // on each selected record
    void OnEjecutaProcesoDeLista(const VCMapObjeto *pMapProceso);            // on a copy of the list

signals:
    void onProcesadorDeSalida(VCProcesador *pProcesador); // of such a process; the receiver's

protected:
    // With the commands of the list connected, and the processes at its end. The rest is the caller's to connect.
    VCMenuListas *CreaMenuContexto(QWidget *pVista, VCMenuListas::ETipoMenu eTipo, int nOpciones);
    void PonOrigenDeProcesos();                           // whenever the model has got a list

private:
    void ConservaActual(void (VCModeloDeLista::*pComando)());
    bool EjecutaProceso(VCProcesador &procesador, VCMapObjeto const *pProceso);      // false: it has closed the window

    VCMenuProcesos *m_pMenuProcesosFicha = nullptr;       // Qt's, as the next one
    VCMenuProcesos *m_pMenuProcesosLista = nullptr;
};
