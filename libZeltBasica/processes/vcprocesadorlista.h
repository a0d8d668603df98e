#pragma once
#include "vcprocesador.h"

class VCKeyArray;
class VCProgressModalDialog;

// A process over a list of records of one table. Processors may share a list: one that has an external processor works on
// the list of that one's chain's end, the owning processor. Records are read through the operations of the deriving code.
class VCProcesadorLista : public VCProcesador
{
    Q_OBJECT
public:
    // What tabladirAboutToChange and tabladirChanged announce.
    enum ECambioTabladir {
        eSinAviso = -1, eSet, eClear, eCaptura, eAdd, eRemove, eSetDir, eInvertir, eFiltrar, eOrdenar, ePartir, eCruzar, eAnadir, eQuitar, eMaestros
    };
    enum EModoCalculo { eSuma, eMedia, eMaximo, eMinimo };

    VCProcesadorLista();
    VCProcesadorLista(VCProcesadorLista const &otro);     // with an empty list
    ~VCProcesadorLista() override;

    // Around every change of the owning processor's list: announces it and keeps the reader thread away meanwhile.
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

    void SetTabladir(VCTabladir *pTabladir);              // takes it over
    void ClearTabladir();
    VCTabladir *CapturaTabladir();                        // the caller's from then on; an empty one stays
    unsigned int AddDir(unsigned int nDir);               // its place; all bits set when it was there already
    void RemoveDirAt(unsigned int n, unsigned int nCuantas);
    void SetDirAt(unsigned int n, unsigned int nDir);
    void InvertirOrden();
    VCTabladir *Partir(unsigned int n);                   // keeps the first n; the rest is the caller's
    unsigned int Cruzar(VCTabladir &tabladir);
    unsigned int Anadir(VCTabladir &tabladir, bool bComunesDelante);
    unsigned int Quitar(VCTabladir &tabladir);
    // Reads the record at that place into ficha and holds it. False for one that is gone: to ask for it would undo the transaction.
    bool LockLeerEn(unsigned int n, VCFicha &ficha, unsigned int nTransaccion);
    void SetProcesadorExterno(VCProcesadorLista *pExterno);
    void registrarHijo(VCProcesadorLista *pHijo);
    void desRegistrarHijo(VCProcesadorLista *pHijo) { m_aHijos.removeAll(pHijo); }

    bool EsTuTablaOrigen(VCIdentificadorRef const &tabla) override;
    bool EjecutarInstruccion(VCMapObjeto const *pInstr) override;
    void NotificacionRefresco(VCTabladir const *pCambios) override;
    std::function<void()> GuardaDatos() override;

    // --- Over all records (vcprocesadorlista_recorrido.cpp). False: cancelled, or the server doesn't answer, and the list is as it
    // was. Fields are identifiers or paths through pointer fields. Records that are gone leave a filtered or sorted list ---
    bool Filtrar(VCFormula const &formula, bool bProgreso, QWidget *pParent);
    bool Ordenar(QList<QString> const &campos, bool bProgreso, QWidget *pParent);
    bool Ordenar(QString const &szCampo, bool bProgreso, QWidget *pParent);
    bool Ordenar(VCFormula const &formula, bool bProgreso, QWidget *pParent);
    unsigned int CalculaLenKeyOrdenar(QList<QString> const &campos) const;
    void CalculaKeyDirOrdenar(unsigned int n, QList<QString> const &campos, QByteArray &clave);     // of the current record, at place n
    // One list for each value of the field; they are the caller's. The processor's own ends up sorted by the field.
    void MultiPartir(VCIdentificadorPrimario const &idCampo, QList<VCTabladir *> &listas, QList<VCDato> &valores);
    void MultiPartir(QString const &szCampo, QList<VCTabladir *> &listas, QList<VCDato> &valores);
    void CamposDuplicados(VCIdentificadorPrimario const &idCampo, VCTabladir &duplicados);
    void CalcularFormulaLista(VCFormula const &formula, EModoCalculo eModo, VCDato &resultado);
    static void GetNombreModoCalculo(EModoCalculo eModo, QString &szNombre);
    bool RecorreFichas(VCProgressModalDialog *pProgreso, std::function<void(unsigned int, unsigned int)> const &visita);

    // --- What the deriving code provides. New processors are the caller's ---
    virtual void CalcularFormulaListaPlano3(VCFormula const &formula, EModoCalculo eModo, VCDato &resultado) { CalcularFormulaLista(formula, eModo, resultado); }
    virtual void AllFichasModificarCampo(VCIdentificadorPrimario const &, VCDato &) {}
    virtual void AllFichasModificarCampoSi(VCFormula const &, VCIdentificadorPrimario const &, VCDato &) {}
    virtual VCProcesador *CrearProcesadorFichaMismaTabla() = 0;
    virtual VCProcesador *CrearSubProcesadorFichaMismaTabla() = 0;
    virtual VCProcesadorLista *CrearSubProcesadorListaMismaTabla() = 0;
    // Reads ahead from there; the place up to which it did. Of the holder that then walks the list, if it isn't the list's own,
    // the masters that it has read so far are read for the next records, too.
    virtual unsigned int OptimizaLecturas(unsigned int, VCFicha * = nullptr) { return 0; }
    virtual void AvisaFallo(unsigned short) {}                              // tells the user why a walk that he has asked for has ended
    virtual bool LeerFicha(unsigned int nDir) = 0;                          // makes it the current record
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

    // Of the owning processor.
    std::unique_ptr<VCTabladir> m_pTabladir;              // never null
    int m_nDirActual = -1;                                // place (not number) of the selected record; stays when the list is reordered
    bool m_bTabladirModificado = false;                   // until the client clears it

    VCProcesadorLista *m_pProcesadorExterno = nullptr;    // not owned
    QList<VCProcesadorLista *> m_aHijos;                  // those that have this one as external processor; not owned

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
