#pragma once
#include "vccampolista.h"
#include "vcmodelodelista.h"

class VCDato;
class VCFormula;
class VCMapObjeto;
class VCMotivoFallo;
class VCPVControl;

// Base of the models that show a list as a table: the content of cells, and the editing of one row at a time. The edited
// row has its own copy of the record until it is written. A new row is below all others.
class VCModeloDeCeldas : public VCModeloDeLista
{
    Q_OBJECT
public:
    static constexpr int RolTextoSinFormato = 311;        // content as plain text, read at once; invalid: can't be read

    explicit VCModeloDeCeldas(QObject *pParent = nullptr);
    ~VCModeloDeCeldas() override;

    int rowCount(QModelIndex const &parent = QModelIndex()) const override;
    VCClientFicha *GetFichaAt(QModelIndex const &index) const override;
    bool RemoveAt(unsigned int nPosicion) override;

    // For callers that need the values of one row after another. If they move down, reads the masters of the next rows in
    // one request. Don't use it for painting, which would wait for the server.
    void AdelantaMaestros(int nFila) const;
    VCDato Calcula(VCClientFicha *pFicha, VCFormula const &formula) const;   // with the list's variables
    VCMapObjeto const *CalculaCondicionEstilo(VCMapObjeto const *pColumna, VCClientFicha *pFicha) const;     // may be null
    // Copies the cells to the clipboard for other programs: first the titles, then a line for each row,
    // with tabs between cells. The user can cancel.
    void CopiaCeldas(QModelIndexList const &celdas, QWidget *pParent);

    // --- Editing (vcmodelodeceldas_edicion.cpp) ---
    bool AddNuevaFicha();
    // Called when an editor opens in this cell. False: the record can't be edited. True also if another row
    // can't be written and is still the edited one.
    bool setEdicionAt(QModelIndex const &index);
    QModelIndex GetIndexEdicion() const;                  // the edited row, and the column where the edit began; may be invalid
    int GetColumnaAbierta() const { return m_pFichaEdicion ? m_nColumnaAbierta : -1; }         // last column opened in the edited row
    VCClientFicha *GetFichaEdicion() const { return m_pFichaEdicion.get(); }
    bool EsEdicionAlta() const;
    bool HaCambiadoEdicion() const;                       // true: the edited record has unsaved changes
    bool FueRechazada() const { return m_bRechazada; }    // true: the row couldn't be written, and hasn't changed since
    void DeleteFichaEdicion();                            // ends the edit without saving and without the signals below
    unsigned int GetTransaccionEnCurso() const;

    // True: cells show "..." while their masters, texts and pictures are being read. False: reads them
    // at once, for callers that need the values.
    bool m_bLecturaEnFondo = true;

    enum EEstado { eLibre, eEscribiendo, eReabriendo };   // eReabriendo: an editor is about to open again
    EEstado m_eEstado = eLibre;                           // if not eLibre, submit() refuses

public slots:
    bool submit() override;
    void revert() override;
    void onDataChangedFichaEdicion();                     // call it after the edited record has been changed

signals:
    void signalIniciadaEdicionFicha();
    void signalPreAceptadaEdicionFicha(bool *pbOKSlot);   // handlers can refuse this one and the next one
    void signalPreCanceladaEdicionFicha(bool *pbOKSlot);
    void signalAceptadaEdicionFicha();
    void signalCanceladaEdicionFicha();
    void signalFalloEdicionFicha();                       // the row couldn't be written, and is still being edited
    void signalFichaDadaAlta();
    void signalFichaModificada(int nFila);

protected:
    // Content of a column: a formula, which may be just a field.
    struct VCContenido
    {
        VCContenido(VCFormula const &formula, VCMapObjeto const *pTabla);
        VCFormula const *pFormula;                        // owned by the column
        VCCampoLista campo;
        bool bCampo;                                      // true: the formula is a field or a path to one, even if that doesn't exist
    };
    static QString Puntos();
    static QVariant TextoDeTip(QVariant const &valor, VCMapObjeto const *pCampo);        // pCampo null: value of a formula

    VCClientFicha *FichaParaPintar(QModelIndex const &index, bool &bPendiente) const;    // bPendiente = true: being read
    // Returns the value of a field of pFicha, or of a master or static item to which it points. While it is being read:
    // "...", or an icon for pictures. Pictures are returned as an icon if bIcono is true, static items by their name,
    // other values in the format of FormateaCampo().
    QVariant GetDataCampo(QModelIndex const &index, VCClientFicha *pFicha, VCCampoLista const &campo, bool bIcono) const;
    // duena has the field: it is the row's record or a master. Texts that are stored
    // outside the record have already been loaded.
    virtual QVariant FormateaCampo(QModelIndex const &index, VCClientFicha &fila, VCClientFicha &duena, VCCampoLista const &campo) const = 0;
    virtual QString TextoCopiado(QModelIndex const &index) const { return data(index).toString(); }
    static QString TextoDeObjeto(VCClientFicha &ficha, VCCampoLista const &campo);
    QVariant GetTextoSinFormato(QModelIndex const &index, VCFormula const &formula) const;

    int FilaEdicion() const;                              // row of the edited record; -1: none
    static QVariant GetDataEdicion(VCClientFicha &ficha, int nCampo);        // in the form that editors need
    void SetDataEdicion(int nCampo, QVariant const &valor);                  // writes into the edited record
    void DejaFilas() override;

    VCPVControl *m_pControl = nullptr;                    // provides transaction and masters for new records; may be null

private:
    bool PuedeEscribir() const;                           // false: nothing may be written now; the user has been told why
    bool SigueComoSeLeyo();                               // false: another user has changed the edited record; the user has been told
    bool InitEdicionAlta();
    bool InitEdicionModificacion(QModelIndex const &index);
    bool EscribeAlta();
    bool EscribeModificacion();
    bool FallaModificacion(VCMotivoFallo &motivo);
    void AbandonaEdicion();
    void QuitaFilaNueva();
    int IncorporaFilaNueva(unsigned int nDir);            // adds the new record to the list; returns its row

    mutable int m_nFilaPedida = 0;                        // row of the last call of AdelantaMaestros()
    mutable int m_nAdelantadas = 1;                       // first row whose masters haven't been read ahead
    std::unique_ptr<VCClientFicha> m_pFichaEdicion;       // null: no row is being edited
    QByteArray m_bufferAlta;                              // initial content of a new record
    bool m_bRechazada = false;
    unsigned int m_nTransaccionEdicion = 0;               // transaction in which an existing record was read
    bool m_bOtroMaestro = false;                          // true: a row has got another master. Reloads the list after the edit
    int m_nColumnaEdicion = -1;                           // column where the edit began; -1: a new row, no cell opened yet
    int m_nColumnaAbierta = 0;
};
