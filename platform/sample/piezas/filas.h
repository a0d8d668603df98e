#pragma once
#include "catalogue/forms/control.h"
#include "catalogue/forms/formulario.h"
#include "piezas.h"
#include <QRect>

VCMapObjeto *Formulario(VCMapCaja *pCaja, char const *pszTabla, char const *pszID, char const *pszNombre);   // null: without origin
VCMapObjeto *Pagina(VCMapObjeto *pSeparador, VCMapObjeto const *pFormulario);
VCMapObjeto *ConId(VCMapObjeto *pControl, char const *pszID);

// Puts the controls of a form in rows: a row is a horizontal layout with a label and what it names.
class Filas
{
public:
    struct Boton
    {
        Boton(char const *pszNombre, EMIComandosControl eComando) : pszNombre(pszNombre), eComando(eComando) {}
        Boton(char const *pszNombre, VCMapObjeto const *pObjeto);            // runs a process, a handler or an action
        char const *pszNombre;
        EMIComandosControl eComando;
        VCMapObjeto const *pObjeto = nullptr;
    };

    Filas(VCMapObjeto *pFormulario, int nAncho, int nAlto);

    // Rows in columns side by side, as wide as told; whatever is left stays free.
    QList<Filas> Columnas(int nAlto, std::initializer_list<int> anchos);

    // "#FIELD" in a row of its own, or after the last one. nAncho 0: the rest of the row.
    VCMapObjeto *Campo(EMITipoControl eTipo, char const *pszFormula, int nAncho = 0);
    VCMapObjeto *Sigue(EMITipoControl eTipo, char const *pszFormula, int nAncho = 0);
    VCMapObjeto *CampoSi(char const *pszCondicion, EMITipoControl eTipo, char const *pszFormula, int nAncho);    // seen while it holds
    VCMapObjeto *Variable(EMITipoControl eTipo, char const *pszVariable, char const *pszTexto, int nAncho = 130);
    VCMapObjeto *Ancho(EMITipoControl eTipo, char const *pszNombre, int nAlto);                  // as wide as the form
    VCMapObjeto *Vista(QList<VCMapObjeto const *> const &objetos, int nAlto);                    // what they give, one after another
    QList<VCMapObjeto *> Botones(std::initializer_list<Boton> botones);
    void AceptarYCancelar();

private:
    static constexpr int nMargen = 12, nEntre = 6, nEtiqueta = 120;
    Filas(VCMapObjeto *pFormulario, QRect const &zona) : m_pFormulario(pFormulario), m_zona(zona), m_y(zona.y() - nEntre) {}
    int Derecha() const { return m_zona.x() + m_zona.width(); }
    VCMapObjeto *CampoDe(char const *pszFormula) const;
    VCMapObjeto *Suelto(EMITipoControl eTipo, char const *pszNombre, int nAncho);
    VCMapObjeto *Empieza(int nAlto);                      // the row
    void Etiqueta(VCMapObjeto *pEtiqueta);

    VCMapObjeto *m_pFormulario;
    VCMapObjeto *m_pEtiqueta = nullptr;                   // of the last row
    QRect m_zona;
    int m_x = 0;
    int m_y;
    int m_nAlto = 0;
};
