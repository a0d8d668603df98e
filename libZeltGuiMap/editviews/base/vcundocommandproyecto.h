#pragma once
#include "model/values/vcidentificadortotal.h"
#include "vcundostacker.h"
#include <QPointer>
#include <QVariant>
#include <memory>

class QAction;
class VCMapCaja;
class VCMapObjeto;

// Undoes a change in the project tree of a box: its folders, and main objects that were deleted or created. To undo
// both deleted and created objects, use two commands: one command would only restore the deleted ones. undo() and
// redo() do nothing if the box may not be changed.
class VCUndoCommandProyecto : public QUndoCommand
{
public:
    enum EOperacion { eCrear, eBorrar, eMoverObjeto, eModificarCarpeta, eMoverCarpeta, eCortar, ePegar };

    VCUndoCommandProyecto(VCMapCaja *pCaja, QString const &szTexto, QUndoCommand *pParent = nullptr);
    VCUndoCommandProyecto(VCMapCaja *pCaja, QAction const *pAction, QUndoCommand *pParent = nullptr);
    VCUndoCommandProyecto(VCMapCaja *pCaja, int nOperacion, QUndoCommand *pParent = nullptr);
    ~VCUndoCommandProyecto() override;

    void AddMOBorrado(VCMapObjeto *pObjeto) { AddMOBorrados({pObjeto}); }        // call before deleting the object
    void AddMOBorrados(QList<VCMapObjeto *> const &objetos);
    void AddMOCreado(VCMapObjeto *pObjeto) { AddMOCreados({pObjeto}); }
    void AddMOCreados(QList<VCMapObjeto *> const &objetos);

    void undo() override;
    void redo() override;
    bool Quita(VCMapObjeto const *pObjeto) const;        // true: undo() would delete this main object
    // Another object was renamed: updates the references to it in the saved objects.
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
        QList<QPointer<VCMapObjeto>> vivos;              // object for each of ids: it may have been renamed
        QByteArray baImagenes;
        // The part of VCMapCajaDatos::m_plurales that belongs to the saved tables. Pasting
        // them elsewhere may change it meanwhile.
        QVariantMap plurales;
    };
    void Aplica(Arbol &arbol, bool bQuitar);

    QPointer<VCMapCaja> m_pCaja;
    std::unique_ptr<Arbol> m_pCarpetaAntes;
    std::unique_ptr<Arbol> m_pCarpetaDespues;            // null unless the command is undone
    Objetos m_borrados;
    Objetos m_creados;
};
