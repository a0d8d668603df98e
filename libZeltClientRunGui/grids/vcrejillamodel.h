#pragma once
#include "controls/vccampolista.h"
#include "model/values/vcdecimal.h"
#include "processes/vcprocesadorpropio.h"
#include "shell/itemviews/vcmodel.h"
#include <QTimer>
#include <set>
#include <vector>

class VCClientFicha;
class VCDato;
class VCFormula;
class VCMainSucursalRun;
class VCPVControlRejilla;
class VCProcesadorListaClient;
class VCTabladir;
enum class EMITipoEditorColumna : qint8;
enum class EMITipoFormatoNumerico : qint8;

// The rows of a grid: a list's records, with one column for each formula of the grid. One row at a time can be edited, in a
// record of its own, until it is written; a new one stands below the list.
class VCRejillaModel : public VCModel
{
    Q_OBJECT
public:
    static constexpr int RolTextoSinFormato = 311;        // the content computed at once

    explicit VCRejillaModel(QObject *pParent = nullptr);
    ~VCRejillaModel() override;

    // Both take over the list they are given, whatever they answer.
    bool Init(VCMapObjeto const *pRejilla, VCMainSucursalRun *pSucursal, VCTabladir *pTabladir, VCPVControlRejilla *pControl);
    bool Init(VCProcesadorListaClient *pLista, VCPVControlRejilla *pControl);
    VCProcesadorListaClient *GetLista() const { return m_pLista.get(); }

    // --- Rows ---
    unsigned int GetDir(QModelIndex const &index) const;  // 0 for the new row
    VCClientFicha *GetFichaAt(QModelIndex const &index) const;               // read at once, valid until the next call
    void Reset();
    int AddDir(unsigned int nDir);                        // its row; -1 when it was there already
    bool RemoveAt(unsigned int nFila);
    void SetTabladir(VCTabladir *pTabladir);              // takes it over; the next three don't
    void AddTabladir(VCTabladir *pTabladir);
    void RemoveTabladir(VCTabladir *pTabladir);
    void cruzarTabladir(VCTabladir *pTabladir);

    int rowCount(QModelIndex const &parent = QModelIndex()) const override;
    int columnCount(QModelIndex const &parent = QModelIndex()) const override;
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
    bool setData(QModelIndex const &index, QVariant const &valor, int nRole = Qt::EditRole) override;
    QVariant headerData(int nSeccion, Qt::Orientation orientacion, int nRole = Qt::DisplayRole) const override;
    Qt::ItemFlags flags(QModelIndex const &index) const override;
    void sort(int nColumna, Qt::SortOrder eOrden = Qt::AscendingOrder) override;

    // --- Columns ---
    VCMapObjeto *GetColumna(int nColumna) const;          // null out of range
    EMITipoEditorColumna GetTipoEditor(int nColumna) const;
    int dataType(int nColumna) const;                     // VCPVControlRejilla::DataType
    int GetFirstEditableCol(int nFila, QList<int> const &saltadas) const;    // -1 when the row has none
    VCCampoLista const *GetCampoContenido(int nColumna) const;               // null when the content is computed
    VCMapObjeto const *GetCampoEdicion(int nColumna) const;                  // of the list's table, that the content begins with
    QString FormateaDatoParaColumna(VCClientFicha *pFicha, VCMapObjeto const *pColumna, VCMapObjeto const *pCampo, VCDecimal nValor) const;
    QVariant pieData(int nColumna, int nRole) const;      // of the footer

    // --- Editing (vcrejillamodel_edicion.cpp) ---
    bool AddNuevaFicha();
    bool setEdicionAt(QModelIndex const &index);          // an editor opens there. False: the record can't be edited
    QModelIndex GetIndexEdicion() const;                  // where the edit began; invalid without one
    VCClientFicha *GetFichaEdicion() const { return m_pFichaEdicion.get(); }
    bool EsEdicionAlta() const;
    void Suelta();                                        // the edit ends, written if possible
    void DeleteFichaEdicion();                            // lets go of it without a word
    unsigned int GetTransaccionEnCurso() const;

    // Cells show "..." while their masters, texts and pictures are read. False: they are read at once, for whoever needs
    // the values themselves.
    bool m_bLecturaEnFondo = true;
    bool m_bRetenida = false;                             // the edited row's editor is about to open again: it isn't written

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
    void signalFichaModificada();

private:
    // What a formula of a column stands for.
    struct VCContenido
    {
        VCContenido(VCFormula const &formula, VCMapObjeto const *pTabla);
        VCFormula const *pFormula;                        // the column's
        VCCampoLista campo;
        bool bCampo;                                      // a field, reached by a path or not; maybe one that doesn't exist
    };
    struct VCColumna
    {
        VCColumna(VCMapObjeto *pColumna, VCMapObjeto const *pTabla);
        VCMapObjeto *pColumna;
        VCContenido contenido;
        VCContenido icono;
        VCMapObjeto const *pCampoEdicion;                 // null when the content is no field
        int nCampoEdicion, nCampoModificable;             // what editors read and write; -1 for none
        bool bEditable;
    };

    void PostInit();
    template <typename Cambio> void Cambia(int nCambio, Cambio cambio);
    VCMapObjeto const *GetRejilla() const;                // null without a list
    VCColumna const *Columna(int nColumna) const;
    VCTabladir const &Tabladir() const;
    int Localiza(unsigned int nDir) const;                // its row, or -1
    void PintaFilas(int nPrimera, int nUltima);
    void onFichasLeidas(int nPrimera, int nUltima);
    void PintaPronto(int nFila);                          // with all that the reader brings meanwhile

    // The record to paint; bPendiente: it is being read.
    VCClientFicha *FichaParaPintar(QModelIndex const &index, bool &bPendiente) const;
    QVariant GetData(QModelIndex const &index, VCClientFicha *pFicha, VCContenido const &contenido, bool bIcono) const;
    QVariant GetDataCampo(VCClientFicha *pFicha, VCMapObjeto const *pColumna, VCCampoLista const &campo, bool bIcono, int nFila, int nColumna) const;
    QVariant GetDataEdicion(VCColumna const &columna) const;
    QVariant GetDataCabeceraVertical(int nSeccion, int nRole) const;
    VCMapObjeto const *CalculaCondicionEstilo(VCMapObjeto const *pColumna, VCClientFicha *pFicha) const;
    VCDato Calcula(VCClientFicha *pFicha, VCFormula const &formula) const;
    void FormateaDatoParaColumna(VCMapObjeto const *pCampo, QString &szTexto) const;

    bool InitEdicionAlta();
    bool InitEdicionModificacion(QModelIndex const &index);
    std::unique_ptr<VCClientFicha> NuevaFichaEdicion() const;
    int FilaEdicion() const;                              // -1 without one
    bool EscribeAlta();
    bool EscribeModificacion();
    void QuitaFilaNueva();
    int IncorporaFilaNueva(unsigned int nDir);            // it becomes one of the list's; where

    VCProcesadorPropio<VCProcesadorListaClient> m_pLista;
    VCPVControlRejilla *m_pControl = nullptr;             // not owned; may be null
    std::vector<VCColumna> m_columnas;
    mutable std::set<int> m_pendientes;                   // rows painted without their records
    QTimer m_repintado;
    int m_nRepintaDesde = 0, m_nRepintaHasta = -1;
    std::unique_ptr<VCClientFicha> m_pFichaEdicion;       // null when no row is edited
    QByteArray m_bufferAlta;                              // of a new one, as the user got it
    int m_nColumnaEdicion = -1;                           // where the edit began; -1: no cell of the new row has opened yet
    bool m_bEscribiendo = false;                          // what is told to the user meanwhile takes the focus from the editor
};

// The line of totals below the grid, as header texts.
class VCRejillaModel_Pie : public VCModel
{
    Q_OBJECT
public:
    VCRejillaModel_Pie(VCRejillaModel *pModelo, QObject *pParent) : VCModel(pParent), m_pModelo(pModelo) {}

    int rowCount(QModelIndex const &parent = QModelIndex()) const override { return m_pModelo->rowCount(parent); }
    int columnCount(QModelIndex const &parent = QModelIndex()) const override { return m_pModelo->columnCount(parent) + m_bPrimeraVacia; }
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override { return m_pModelo->data(index, nRole); }
    QVariant headerData(int nSeccion, Qt::Orientation, int nRole = Qt::DisplayRole) const override
    {
        return m_pModelo->pieData(nSeccion - m_bPrimeraVacia, nRole);
    }

    bool m_bPrimeraVacia = false;                         // a section stands under the row headers

private:
    VCRejillaModel *m_pModelo;                            // not owned
};
