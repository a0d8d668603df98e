#pragma once
#include "edicion.h"
#include "objetovivo.h"
#include "vcundostacker.h"
#include <optional>

class QAction;

// Undoes a change inside a map object. It saves two snapshots of the nearest object that has its own editor: one in the
// constructor, one in undo(). undo() and redo() do nothing if the box may not be changed or that object no longer exists.
class VCUndoCommandMO : public QUndoCommand
{
public:
    enum EOperacion { eCrear, eModificar, eBorrar, ePegar, eOrdenFisico, eTextoLibre };

    VCUndoCommandMO(VCMapObjeto *pObjeto, QString const &szTexto, QUndoCommand *pParent = nullptr);
    VCUndoCommandMO(VCMapObjeto *pObjeto, QAction const *pAction, QUndoCommand *pParent = nullptr);
    // eTipo: the command's text contains this kind instead of the object's kind and identifier.
    VCUndoCommandMO(VCMapObjeto *pObjeto, int nOperacion, EMITipoMapObjeto eTipo = EMITipoMapObjeto::Ninguno,
                    QUndoCommand *pParent = nullptr);

    void undo() override;
    void redo() override;
    bool Quita(VCMapObjeto const *pObjeto) const;        // true: undo() would delete this object
    // Another object, which the snapshots may refer to, was renamed: updates them. False:
    // not possible, so the command is invalid now.
    bool SigueRenombrado(VCMapObjeto *pRenombrado, VCIdentificadorPrimario const &idAntes);

    static EOperacion GetOperacion(int nHint);           // operation that a notice announces; others: eTextoLibre

    // Returns the object whose snapshots the command saves. The command belongs on the undo stack of that object's editor.
    static VCMapObjeto *GetObjetoGuardado(VCMapObjeto *pObjeto, int nOperacion);
    VCMapObjeto *GetObjetoGuardado() const;
    VCMapCaja *GetCaja() const;

private:
    using Renombrados = QList<QPair<VCObjetoVivo, VCIdentificadorPrimario>>;     // with their old identifiers

    void Init(VCMapObjeto *pObjeto, int nOperacion);
    void AnotaPrincipal(VCMapObjeto *pPrincipal);
    bool Restaura(VCMapObjeto *pPrincipal, QByteArray const &baImagen);
    static void LoadBinaryMOCopia(VCMapObjeto *pObjeto, VCMapObjeto *pCopia);
    static void CompruebaCambioIdsSubojetos(VCMapObjeto *pObjeto, VCMapObjeto *pCopia, Renombrados &renombrados);

    VCIdentificadorPrimario m_idMapObjeto;               // the changed object: views select it after an undo
    EMITipoMapObjeto m_eTipoMapObjeto;
    VCObjetoVivo m_pMapObjeto;                           // the same object: identifiers of lines aren't unique
    VCObjetoVivo m_pMOPrincipal;
    EMITipoMapObjeto m_eTipoMOPrincipal;
    QString m_idMOPrincipal;                             // path in the box, in case the object is deleted and restored
    QPointer<VCMapCaja> m_pCaja;
    QByteArray m_aBinarioAntes;
    QByteArray m_aBinarioDespues;                        // null unless the command is undone
    std::optional<QString> m_szScriptIntacto;            // script of a handler, if the command didn't change it
};
