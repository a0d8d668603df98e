#pragma once
#include "vcarbolcaja.h"

class VCProyectoItem;
class VCProyectoModel;

// The current box by its folders, which the user makes, names, sorts and fills by dragging. New objects go where he stands.
// The window has one: findChild gives it.
class VCArbolProyecto : public VCArbolCaja
{
    Q_OBJECT
public:
    explicit VCArbolProyecto(VCVentanaEntorno &ventana);

    VCProyectoModel *GetModel() const { return m_pModel; }
    VCMapObjeto *GetObjeto(QModelIndex const &index) const override;
    VCProyectoCarpeta *GetCarpetaDeFila(QModelIndex const &index) const override;

    void NuevaCarpeta(bool bDentro);                     // beside the current row, or inside it
    void Ordena();                                       // the folder in which the current row stands
    // The chosen rows go into a folder (null: the root), before one of its items (null: at the end).
    void MueveSeleccion(VCProyectoCarpeta *pDestino, VCProyectoItem const *pAntesDe);
    void Desplaza(int nPaso);                            // the current row, up or down its folder

protected:
    void SetCaja(VCMapCaja *pCaja) override;
    QModelIndex Localiza(VCMapObjeto *pObjeto) const override;
    void OnCreado(VCMapObjeto *pObjeto) override;
    void OnAntesBorrar(VCMapObjeto *pObjeto) override;
    void OnFilaActual() override;
    void startDrag(Qt::DropActions acciones) override;
    void dropEvent(QDropEvent *pEvento) override;

private:
    VCProyectoModel *m_pModel;
};
