#pragma once
#include "vcprocesador.h"

class VCKeyArray;
class VCProgressModalDialog;

// Runs processes on a list of records of one table. Processors can share a list: if a processor has an external processor,
// it uses the list of the last one in this chain, the owning processor. Derived classes read the records.
class VCProcesadorLista : public VCProcesador
{
    Q_OBJECT
public:
    // Kinds of changes for tabladirAboutToChange and tabladirChanged.
    enum ECambioTabladir {
        eSinAviso = -1, eSet, eClear, eCaptura, eAdd, eRemove, eSetDir, eInvertir, eFiltrar, eOrdenar, ePartir, eCruzar, eAnadir, eQuitar, eMaestros
    };
    enum EModoCalculo { eSuma, eMedia, eMaximo, eMinimo };

    VCProcesadorLista();
    VCProcesadorLista(VCProcesadorLista const &otro);     // with an empty list
    ~VCProcesadorLista() override;

    // Exists during a change of the owning processor's list: emits the signals, and stops the reader thread meanwhile.
    class VCCambio
    {
    public:
        VCCambio(VCProcesadorLista *pPropietario, int nCambio);
        ~VCCambio();
        Q_DISABLE_COPY(VCCambio)

    private:
        VCProcesadorLista *m_pPropietario;
        int m_nCambio;
    };

    VCProcesadorLista *GetPropietario();
    VCProcesadorLista const *GetPropietario() const;
    VCTabladir const &GetTabladir() const { return *GetPropietario()->m_pTabladir; }
    VCMapObjeto const *GetMapTabla() const;

    void SetTabladir(VCTabladir *pTabladir);              // takes ownership
    void ClearTabladir();
    VCTabladir *CapturaTabladir();                        // the caller owns the list; an empty one remains
    unsigned int AddDir(unsigned int nDir);               // returns the place; VCTabladir::NoEsta if already in the list
    void RemoveDirAt(unsigned int n, unsigned int nCuantas);
    void SetDirAt(unsigned int n, unsigned int nDir);
    void InvertirOrden();
    VCTabladir *Partir(unsigned int n);                   // keeps the first n; returns the rest, which the caller owns
    unsigned int Cruzar(VCTabladir &tabladir);
    unsigned int Anadir(VCTabladir &tabladir, bool bComunesDelante);
    unsigned int Quitar(VCTabladir &tabladir);
    // Reads the record at place n into ficha and locks it. False: the record was deleted. It is read without a lock first,
    // because locking a missing record would roll back the transaction.
    bool LockLeerEn(unsigned int n, VCFicha &ficha, unsigned int nTransaccion);
    void SetProcesadorExterno(VCProcesadorLista *pExterno);
    void registrarHijo(VCProcesadorLista *pHijo);
    void desRegistrarHijo(VCProcesadorLista *pHijo) { m_aHijos.removeAll(pHijo); }

    bool EsTuTablaOrigen(VCIdentificadorRef const &tabla) override;
    bool EjecutarInstruccion(VCMapObjeto const *pInstr) override;
    void NotificacionRefresco(VCTabladir const *pCambios) override;
    std::function<void()> GuardaDatos() override;

    // --- For all records (vcprocesadorlista_recorrido.cpp) ---
    // False: the user has cancelled, or the server doesn't respond; the list stays unchanged. Fields are given by
    // identifiers, or by paths through pointer fields. Filtering and sorting remove deleted records from the list.
    bool Filtrar(VCFormula const &formula, bool bProgreso, QWidget *pParent);
    bool Ordenar(QList<QString> const &campos, bool bProgreso, QWidget *pParent);
    bool Ordenar(QString const &szCampo, bool bProgreso, QWidget *pParent);
    bool Ordenar(VCFormula const &formula, bool bProgreso, QWidget *pParent);
    unsigned int CalculaLenKeyOrdenar(QList<QString> const &campos) const;
    void CalculaKeyDirOrdenar(unsigned int n, QList<QString> const &campos, QByteArray &clave);     // current record, place n
    // Create a list for each value of the field; the caller owns them. The processor's own list gets sorted by the field.
    void MultiPartir(VCIdentificadorPrimario const &idCampo, QList<VCTabladir *> &listas, QList<VCDato> &valores);
    void MultiPartir(QString const &szCampo, QList<VCTabladir *> &listas, QList<VCDato> &valores);
    void CamposDuplicados(VCIdentificadorPrimario const &idCampo, VCTabladir &duplicados);
    void CalcularFormulaLista(VCFormula const &formula, EModoCalculo eModo, VCDato &resultado);
    static void GetNombreModoCalculo(EModoCalculo eModo, QString &szNombre);
    bool RecorreFichas(VCProgressModalDialog *pProgreso, std::function<void(unsigned int, unsigned int)> const &visita);

    // --- Implemented by derived classes. The caller owns new processors ---
    virtual void CalcularFormulaListaPlano3(VCFormula const &formula, EModoCalculo eModo, VCDato &resultado) { CalcularFormulaLista(formula, eModo, resultado); }
    virtual void AllFichasModificarCampo(VCIdentificadorPrimario const &, VCDato &) {}
    virtual void AllFichasModificarCampoSi(VCFormula const &, VCIdentificadorPrimario const &, VCDato &) {}
    virtual VCProcesador *CrearProcesadorFichaMismaTabla() = 0;
    virtual VCProcesador *CrearSubProcesadorFichaMismaTabla() = 0;
    virtual VCProcesadorLista *CrearSubProcesadorListaMismaTabla() = 0;
    // Reads ahead the records from this place on, and returns the place up to which it has read. Also reads their masters
    // for those pointer fields whose masters the caller has used so far. The second argument is the record object with
    // which the caller goes through the list; null: the list's own.
    virtual unsigned int OptimizaLecturas(unsigned int, VCFicha * = nullptr) { return 0; }
    virtual void AvisaFallo(unsigned short) {}                              // tells the user why reading all records was aborted
    virtual bool LeerFicha(unsigned int nDir) = 0;                          // makes the record the current one
    virtual bool IsEmptyCampo(int nCampo) = 0;
    virtual void GetCampo(int nCampo, VCDato &dato) = 0;
    virtual void GetCampo(int nCampo, QVariant &valor) = 0;
    virtual void GetCampo(QString const &szCampo, VCDato &dato) = 0;
    virtual void GetCampoBuffer(int nCampo, QByteArray &bytes) = 0;
    virtual void GetCampoBuffer(QString const &szCampo, QByteArray &bytes) = 0;
    virtual VCProcesadorLista *CargarMaestros(VCIdentificadorPrimario const &idCampo, bool bProgreso);
    virtual VCProcesadorLista *CargarHistoricoTodos(VCIdentificadorPrimario const &, bool, bool) { return nullptr; }
    virtual VCProcesadorLista *CargarHistorico(unsigned int n, VCIdentificadorPrimario const &idHistorico, bool bModo);
    virtual VCProcesadorLista *CargarHistoricoTabladirOnly(unsigned int n, VCIdentificadorPrimario const &idHistorico, bool bModo);
    virtual VCProcesadorLista *CargarMaestrosPrivada(VCIdentificadorPrimario const &, VCKeyArray const &) { return nullptr; }
    virtual VCProcesadorLista *CargarHistoricoFichaActual(VCIdentificadorPrimario const &, bool) { return nullptr; }
    virtual VCProcesadorLista *CargarHistoricoFichaActualTabladirOnly(VCIdentificadorPrimario const &, bool) { return nullptr; }

    // Only used in the owning processor.
    std::unique_ptr<VCTabladir> m_pTabladir;              // never null
    int m_nDirActual = -1;                                // place of the selected record, or -1; sorting doesn't change it
    bool m_bTabladirModificado = false;                   // set by every change; the client resets it

    VCProcesadorLista *m_pProcesadorExterno = nullptr;    // not owned
    QList<VCProcesadorLista *> m_aHijos;                  // processors that have this one as external processor; not owned

signals:
    void tabladirAboutToChange(int nCambioTabladir);
    void tabladirChanged(int nCambioTabladir);

private:
    class VCOrdenCampo;

    std::unique_ptr<VCProgressModalDialog> CreaProgreso(bool bProgreso, QString const &szTexto, QWidget *pParent) const;
    QList<VCOrdenCampo> ResuelveCampos(QList<QString> const &campos) const;
    void PonClave(unsigned int n, QList<VCOrdenCampo> const &campos, QByteArray &clave);
    template <typename Grupo> void AgrupaPorValor(QString const &szCampo, Grupo grupo);
};
