#pragma once
#include "shell/menus/vcmenulistas.h"
#include "vcrunview.h"

class VCMapObjeto;
class VCMenuProcesos;
class VCModeloDeLista;
class VCProcesador;
class VCTabladir;

// Base of the windows that show one list, with commands for the list and processes of its table.
class VCRunViewLista : public VCRunView
{
    Q_OBJECT
public:
    using VCRunView::VCRunView;

    virtual VCModeloDeLista *GetModelo() const = 0;
    virtual int GetCurrentIndex() const = 0;              // place in the list; -1: none
    virtual bool GetMultiSeleccion(VCTabladir *pTabladir) const = 0;         // false: nothing is selected

public slots:
    virtual void SelectRow(int nRow) = 0;                 // place in the list
    void SelectRowFirst() { SelectRow(0); }
    void SelectRowLast();
    void onInvertirOrden();                               // keeps the current record, like the next two
    void onFiltrar();
    void onOrdenar();
    void onQuitar();
    void onModificarCampo();
    void onModificarCampoSi();
    void OnEjecutaProcesoDeFicha(const VCMapObjeto *pMapProceso);            // runs it on each selected record
    void OnEjecutaProcesoDeLista(const VCMapObjeto *pMapProceso);            // runs it on a copy of the list

signals:
    void onProcesadorDeSalida(VCProcesador *pProcesador); // output of such a process; the receiver takes ownership

protected:
    // Creates the context menu, with the commands of the list connected and the processes at its end.
    // The caller must connect the other entries.
    VCMenuListas *CreaMenuContexto(QWidget *pVista, VCMenuListas::ETipoMenu eTipo, int nOpciones);
    void PonOrigenDeProcesos();                           // call it after the model has got another list

private:
    void ConservaActual(void (VCModeloDeLista::*pComando)());
    bool EjecutaProceso(VCProcesador &procesador, VCMapObjeto const *pProceso);      // false: the process has closed the window

    VCMenuProcesos *m_pMenuProcesosFicha = nullptr;       // child of the view, like the next one
    VCMenuProcesos *m_pMenuProcesosLista = nullptr;
};
