#pragma once
#include "edicion.h"
#include "objetovivo.h"
#include "vcundostacker.h"
#include <optional>

class QAction;

// A change inside a map object, undone by images of the nearest object that has an editor of its own: one taken when the
// command is made, one when it is undone. Both ways it does nothing while the box may not be changed or that object is gone.
class VCUndoCommandMO : public QUndoCommand
{
public:
    enum EOperacion { eCrear, eModificar, eBorrar, ePegar, eOrdenFisico, eTextoLibre };

    VCUndoCommandMO(VCMapObjeto *pObjeto, QString const &szTexto, QUndoCommand *pParent = nullptr);
    VCUndoCommandMO(VCMapObjeto *pObjeto, QAction const *pAction, QUndoCommand *pParent = nullptr);
    // With a kind, the text names that in place of the object.
    VCUndoCommandMO(VCMapObjeto *pObjeto, int nOperacion, EMITipoMapObjeto eTipo = EMITipoMapObjeto::Ninguno,
                    QUndoCommand *pParent = nullptr);

    void undo() override;
    void redo() override;
    bool Quita(VCMapObjeto const *pObjeto) const;        // whether its undoing leaves no such object below the one kept
    // Another object, which the kept one names, has a new identifier. False: the step can't follow, and no longer holds.
    bool SigueRenombrado(VCMapObjeto *pRenombrado, VCIdentificadorPrimario const &idAntes);

    static EOperacion GetOperacion(int nHint);           // that a notice before a change announces; else eTextoLibre

    // Whose images a command keeps, and so in whose editor it belongs.
    static VCMapObjeto *GetObjetoGuardado(VCMapObjeto *pObjeto, int nOperacion);
    VCMapObjeto *GetObjetoGuardado() const;
    VCMapCaja *GetCaja() const;

private:
    using Renombrados = QList<QPair<VCObjetoVivo, VCIdentificadorPrimario>>;     // with what they were called before

    void Init(VCMapObjeto *pObjeto, int nOperacion);
    void AnotaPrincipal(VCMapObjeto *pPrincipal);
    bool Restaura(VCMapObjeto *pPrincipal, QByteArray const &baImagen);
    static void LoadBinaryMOCopia(VCMapObjeto *pObjeto, VCMapObjeto *pCopia);
    static void CompruebaCambioIdsSubojetos(VCMapObjeto *pObjeto, VCMapObjeto *pCopia, Renombrados &renombrados);

    VCIdentificadorPrimario m_idMapObjeto;               // what the command is about: views select it afterwards
    EMITipoMapObjeto m_eTipoMapObjeto;
    VCObjetoVivo m_pMapObjeto;                           // the same: an identifier doesn't tell which nested line it is
    VCObjetoVivo m_pMOPrincipal;
    EMITipoMapObjeto m_eTipoMOPrincipal;
    QString m_idMOPrincipal;                             // its path in the box, should it be deleted and brought back
    QPointer<VCMapCaja> m_pCaja;
    QByteArray m_aBinarioAntes;
    QByteArray m_aBinarioDespues;                        // null unless the command is undone
    std::optional<QString> m_szScriptIntacto;            // of a handler, when this step has left it as it was
};
