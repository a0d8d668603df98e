#pragma once
#include "vcarbolcaja.h"

class VCProyectoItem;
class VCProyectoModel;

// Tree of the current box by folders. The user can create, rename and sort folders, and drag objects into them. New objects
// are added to the current folder. The window has one such tree, which findChild() finds.
class VCArbolProyecto : public VCArbolCaja
{
    Q_OBJECT
public:
    explicit VCArbolProyecto(VCVentanaEntorno &ventana);

    VCProyectoModel *GetModel() const { return m_pModel; }
    VCMapObjeto *GetObjeto(QModelIndex const &index) const override;
    VCProyectoCarpeta *GetCarpetaDeFila(QModelIndex const &index) const override;

    void NuevaCarpeta(bool bDentro);                     // beside the current row, or inside it
    void Ordena();                                       // sorts the folder that contains the current row
    // Moves the selected rows to a folder (null: the root), before one of its items (null: to the end).
    void MueveSeleccion(VCProyectoCarpeta *pDestino, VCProyectoItem const *pAntesDe);
    void Desplaza(int nPaso);                            // moves the current row up or down in its folder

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
