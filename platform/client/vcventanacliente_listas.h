#pragma once
class VCPVControl;
class VCVentanaCliente;

// Commands that make new views out of the list in front, which stays as it is.
void MultiparteLista(VCVentanaCliente &ventana, VCPVControl &control);       // one for each value of a field
void AbreDuplicados(VCVentanaCliente &ventana, VCPVControl &control);        // the records that share the value of a field
void AbreConOtroVisor(VCVentanaCliente &ventana, VCPVControl &control);
void Navega(VCVentanaCliente &ventana, VCPVControl &control, int nModo);     // VCNaveganteDlg::EModo; also from a form's record
void AbreTodosLosCampos(VCVentanaCliente &ventana);
void AbreConPlurales(VCVentanaCliente &ventana);                             // beside it, those of its current record
void AbreComoCasillas(VCVentanaCliente &ventana);                            // a picture or a text of each record
void AbreComoCarrusel(VCVentanaCliente &ventana);                            // a picture of each, in a cover flow
void BuscaPalabras(VCVentanaCliente &ventana, bool bTrozos);                 // among all the records of its table
