#pragma once
#include "vcpvcontroldearbol.h"

class VCMultiVistaArbolProModel;

// Shows a multi-view as a tree with a level for each view. The control's list is the first level,
// and has no current record. Records of levels that are grids can be added and edited, with the
// forms of the grid, which always open as dialogs.
class VCPVControlMultiVistaArbol : public VCPVControlDeArbol
{
    Q_OBJECT
public:
    explicit VCPVControlMultiVistaArbol(QWidget *pParent = nullptr);

    bool Init(VCProcesadorListaClient *pProcesador) override;
    VCMultiVistaArbolProModel *GetModelo() const;
    bool Permite(EFormulario eFormulario) const override;
    Comando GetComando(int nAccion) override;

    void AddDir(unsigned int nDir) override;
    void RemoveAt(unsigned int nPosicion) override;
    void SelectDir(unsigned int nDir) override;
    void SelectPundir(unsigned int nPosicion) override;
    bool GetMultiSeleccion(VCTabladir *) override { return false; }

public slots:
    bool onFormularioAlta() override { return onFormularioAltaHermano(); }
    bool onFormularioAltaHermano() { return DoFormularioAlta(false); }
    bool onFormularioAltaHijo() { return DoFormularioAlta(true); }
    bool onFormularioBaja() override { return false; }
    bool onFormularioModificacion() override;
    bool onFormularioModificacionAtIndex(QModelIndex const &index);
    void onFiltrar() override {}
    void onQuitar() override {}
    void onModificarCampo() override {}
    void onModificarCampoSi() override {}

private:
    VCMapObjeto const *GetFormulario(int nNivel, EFormulario eFormulario) const;         // null if the level has none
    std::unique_ptr<VCProcesadorFichaClient> CreaFicha(int nNivel, VCMapObjeto const *pFormulario) const;
    bool DoFormularioAlta(bool bHijo);
    QModelIndex Anade(QModelIndex const &padre, unsigned int nDir);
};
