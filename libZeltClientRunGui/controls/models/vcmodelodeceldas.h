#pragma once
#include "vccampolista.h"
#include "vcmodelodelista.h"

class VCDato;
class VCFormula;
class VCMapObjeto;
class VCMotivoFallo;
class VCPVControl;

// Base of the models that show a list as a table: what a cell holds, and the row that is being edited. One row at a time is,
// in a record of its own, until it is written; a new one stands below the list.
class VCModeloDeCeldas : public VCModeloDeLista
{
    Q_OBJECT
public:
    static constexpr int RolTextoSinFormato = 311;        // the content computed at once; invalid when it can't be read

    explicit VCModeloDeCeldas(QObject *pParent = nullptr);
    ~VCModeloDeCeldas() override;

    int rowCount(QModelIndex const &parent = QModelIndex()) const override;
    VCClientFicha *GetFichaAt(QModelIndex const &index) const override;
    bool RemoveAt(unsigned int nPosicion) override;

    // For whoever wants the values of one row after another: going down, the masters of the next ones come in one request. Not for
    // painting, which would wait for the server.
    void AdelantaMaestros(int nFila) const;
    VCDato Calcula(VCClientFicha *pFicha, VCFormula const &formula) const;   // with the list's variables
    VCMapObjeto const *CalculaCondicionEstilo(VCMapObjeto const *pColumna, VCClientFicha *pFicha) const;     // may be null
    // Those cells as other programs take them: titles first, tabs between cells, a line for each row. The user may cancel.
    void CopiaCeldas(QModelIndexList const &celdas, QWidget *pParent);

    // --- Editing (vcmodelodeceldas_edicion.cpp) ---
    bool AddNuevaFicha();
    bool setEdicionAt(QModelIndex const &index);          // an editor opens there. False: the record can't be edited
    QModelIndex GetIndexEdicion() const;                  // where the edit began; invalid without one
    int GetColumnaAbierta() const { return m_pFichaEdicion ? m_nColumnaAbierta : -1; }         // the last one that has opened there
    VCClientFicha *GetFichaEdicion() const { return m_pFichaEdicion.get(); }
    bool EsEdicionAlta() const;
    bool HaCambiadoEdicion() const;                       // anything was typed into it
    bool FueRechazada() const { return m_bRechazada; }    // it could not be written, and nothing in it has changed since
    void DeleteFichaEdicion();                            // lets go of it without a word
    unsigned int GetTransaccionEnCurso() const;

    // Cells show "..." while their masters, texts and pictures are read. False: they are read at once, for whoever needs
    // the values themselves.
    bool m_bLecturaEnFondo = true;

    enum EEstado { eLibre, eEscribiendo, eReabriendo };   // with a row in edit, the last two: its editor is about to open again
    EEstado m_eEstado = eLibre;                           // whoever writes or opens it goes on: nobody else ends it meanwhile

public slots:
    bool submit() override;
    void revert() override;
    void onDataChangedFichaEdicion();                     // somebody else changed the edited record

signals:
    void signalIniciadaEdicionFicha();
    void signalPreAceptadaEdicionFicha(bool *pbOKSlot);   // these two may be refused
    void signalPreCanceladaEdicionFicha(bool *pbOKSlot);
    void signalAceptadaEdicionFicha();
    void signalCanceladaEdicionFicha();
    void signalFalloEdicionFicha();                       // it could not be written, and stays open
    void signalFichaDadaAlta();
    void signalFichaModificada(int nFila);

protected:
    // What a formula of a column stands for.
    struct VCContenido
    {
        VCContenido(VCFormula const &formula, VCMapObjeto const *pTabla);
        VCFormula const *pFormula;                        // the column's
        VCCampoLista campo;
        bool bCampo;                                      // a field, reached by a path or not; maybe one that doesn't exist
    };
    static QString Puntos();
    static QVariant TextoDeTip(QVariant const &valor, VCMapObjeto const *pCampo);        // null: composed by a formula

    VCClientFicha *FichaParaPintar(QModelIndex const &index, bool &bPendiente) const;    // bPendiente: it is being read
    // Of the row's record, through its masters and static tables: "..." or the icon of pictures while they are read; a picture,
    // with bIcono as an icon; the name of a static item; else what FormateaCampo makes of the field.
    QVariant GetDataCampo(QModelIndex const &index, VCClientFicha *pFicha, VCCampoLista const &campo, bool bIcono) const;
    // duena holds the field, with its text when it is an object: the row's record or a master of it.
    virtual QVariant FormateaCampo(QModelIndex const &index, VCClientFicha &fila, VCClientFicha &duena, VCCampoLista const &campo) const = 0;
    virtual QString TextoCopiado(QModelIndex const &index) const { return data(index).toString(); }
    static QString TextoDeObjeto(VCClientFicha &ficha, VCCampoLista const &campo);
    QVariant GetTextoSinFormato(QModelIndex const &index, VCFormula const &formula) const;

    int FilaEdicion() const;                              // -1 without one
    static QVariant GetDataEdicion(VCClientFicha &ficha, int nCampo);        // as editors take it
    void SetDataEdicion(int nCampo, QVariant const &valor);                  // into the edited record
    void DejaFilas() override;

    VCPVControl *m_pControl = nullptr;                    // gives the transaction and the masters of new records; may be null

private:
    bool PuedeEscribir() const;                           // false: the transaction around is lost, and the user knows
    bool SigueComoSeLeyo();                               // the edited record; false: somebody has changed it, and the user knows
    bool InitEdicionAlta();
    bool InitEdicionModificacion(QModelIndex const &index);
    bool EscribeAlta();
    bool EscribeModificacion();
    bool FallaModificacion(VCMotivoFallo &motivo);
    void AbandonaEdicion();
    void QuitaFilaNueva();
    int IncorporaFilaNueva(unsigned int nDir);            // it becomes one of the list's; where

    mutable int m_nFilaPedida = 0;                        // the last one whose values were wanted at once …
    mutable int m_nAdelantadas = 1;                       // … and the first one whose masters nobody has read ahead
    std::unique_ptr<VCClientFicha> m_pFichaEdicion;       // null when no row is edited
    QByteArray m_bufferAlta;                              // of a new one, as the user got it
    bool m_bRechazada = false;
    unsigned int m_nTransaccionEdicion = 0;               // in which another one was read
    bool m_bOtroMaestro = false;                          // a row was given to another master: the list is read anew when nobody types
    int m_nColumnaEdicion = -1;                           // where the edit began; -1: no cell of the new row has opened yet
    int m_nColumnaAbierta = 0;
};
