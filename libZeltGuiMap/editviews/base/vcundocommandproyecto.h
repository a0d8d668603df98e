#pragma once
#include "model/values/vcidentificadortotal.h"
#include "vcundostacker.h"
#include <QPointer>
#include <QVariant>
#include <memory>

class QAction;
class VCMapCaja;
class VCMapObjeto;

// A change of a box's project tree: its folders, and main objects that were deleted or else made. One that records both
// brings back only the deleted ones: make two steps. Both ways it does nothing while the box may not be changed.
class VCUndoCommandProyecto : public QUndoCommand
{
public:
    enum EOperacion { eCrear, eBorrar, eMoverObjeto, eModificarCarpeta, eMoverCarpeta, eCortar, ePegar };

    VCUndoCommandProyecto(VCMapCaja *pCaja, QString const &szTexto, QUndoCommand *pParent = nullptr);
    VCUndoCommandProyecto(VCMapCaja *pCaja, QAction const *pAction, QUndoCommand *pParent = nullptr);
    VCUndoCommandProyecto(VCMapCaja *pCaja, int nOperacion, QUndoCommand *pParent = nullptr);
    ~VCUndoCommandProyecto() override;

    void AddMOBorrado(VCMapObjeto *pObjeto) { AddMOBorrados({pObjeto}); }        // before it is deleted
    void AddMOBorrados(QList<VCMapObjeto *> const &objetos);
    void AddMOCreado(VCMapObjeto *pObjeto) { AddMOCreados({pObjeto}); }
    void AddMOCreados(QList<VCMapObjeto *> const &objetos);

    void undo() override;
    void redo() override;
    bool Quita(VCMapObjeto const *pObjeto) const;        // whether its undoing deletes that main object
    // Another object has a new identifier, which those that may come back should name.
    void SigueRenombrado(VCMapObjeto *pRenombrado, VCIdentificadorPrimario const &idAntes);

    VCMapCaja *GetCaja() const;

private:
    class Arbol;
    struct Objetos
    {
        void Anota(QList<VCMapObjeto *> const &objetos);
        QList<VCMapObjeto *> Busca(VCMapCaja const *pCaja) const;
        void Repone(VCMapCaja *pCaja);

        QList<VCIdentificadorTotal> ids;
        QList<QPointer<VCMapObjeto>> vivos;              // of each identifier: it may be renamed while it is in the box
        QByteArray baImagenes;
        QVariantMap plurales;                            // names of the plural links that lead to its tables: they may be pasted elsewhere meanwhile
    };
    void Aplica(Arbol &arbol, bool bQuitar);

    QPointer<VCMapCaja> m_pCaja;
    std::unique_ptr<Arbol> m_pCarpetaAntes;
    std::unique_ptr<Arbol> m_pCarpetaDespues;            // null unless the command is undone
    Objetos m_borrados;
    Objetos m_creados;
};
