<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en" sourcelanguage="es">
<context>
    <name>VCBankDirModel</name>
    <message>
        <source>Nombre</source>
        <translation>Name</translation>
    </message>
    <message>
        <source>Modificado</source>
        <translation>Modified</translation>
    </message>
    <message>
        <source>Tamaño</source>
        <translation>Size</translation>
    </message>
    <message>
        <source>Nueva carpeta</source>
        <translation>New folder</translation>
    </message>
    <message>
        <source>Nuevo</source>
        <translation>New</translation>
    </message>
    <message>
        <source>%1 KB</source>
        <translation>%1 KB</translation>
    </message>
</context>
<context>
    <name>VCBankDirSelectFileDialog</name>
    <message>
        <source>Scripts</source>
        <translation>Scripts</translation>
    </message>
    <message>
        <source>Aplicar macros</source>
        <translation>Apply macros</translation>
    </message>
</context>
<context>
    <name>VCCamposTreeModel</name>
    <message>
        <source>Icono</source>
        <translation>Icon</translation>
    </message>
    <message>
        <source>.Ninguno</source>
        <translation>.None</translation>
    </message>
</context>
<context>
    <name>VCControlesTreeDlg</name>
    <message>
        <source>Controles</source>
        <translation>Controls</translation>
    </message>
</context>
<context>
    <name>VCControlesTreeModel</name>
    <message>
        <source>Tipo de control</source>
        <translation>Control type</translation>
    </message>
    <message>
        <source>Origen</source>
        <translation>Source</translation>
    </message>
    <message>
        <source>Barra de estado</source>
        <translation>Status bar</translation>
    </message>
</context>
<context>
    <name>VCDlgCamposTree</name>
    <message>
        <source>Invertir orden</source>
        <translation>Reverse order</translation>
    </message>
</context>
<context>
    <name>VCDlgElegirFila</name>
    <message>
        <source>Aceptar</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
</context>
<context>
    <name>VCEditBrowserFormulaIdentificadorList</name>
    <message>
        <source>%1(%2)</source>
        <translation>%1(%2)</translation>
    </message>
    <message>
        <source>, </source>
        <translation>, </translation>
    </message>
</context>
<context>
    <name>VCEditBrowserFormulaList</name>
    <message>
        <source>(%1)</source>
        <translation>(%1)</translation>
    </message>
    <message>
        <source>, </source>
        <translation>, </translation>
    </message>
</context>
<context>
    <name>VCEditFormulaIdentificadorList</name>
    <message>
        <source>Identificador</source>
        <translation>Identifier</translation>
    </message>
    <message>
        <source>Fórmula</source>
        <translation>Formula</translation>
    </message>
</context>
<context>
    <name>VCEditScript</name>
    <message>
        <source>Página</source>
        <translation>Page</translation>
    </message>
    <message>
        <source>Código fuente</source>
        <translation>Source code</translation>
    </message>
    <message>
        <source>Lín %1</source>
        <translation>Ln %1</translation>
    </message>
    <message>
        <source>Col %1</source>
        <translation>Col %1</translation>
    </message>
    <message>
        <source>Script correcto</source>
        <translation>The script is correct</translation>
    </message>
    <message>
        <source>El script está incompleto</source>
        <translation>The script is incomplete</translation>
    </message>
    <message>
        <source>Error en script</source>
        <translation>Script error</translation>
    </message>
    <message>
        <source>No se esperaba `%1&apos;</source>
        <translation>`%1&apos; was not expected</translation>
    </message>
    <message>
        <source>Tamaño zoom de la ayuda</source>
        <translation>Zoom of the help</translation>
    </message>
    <message>
        <source>No se ha indicado el sitio de la documentación de scripts. Su dirección es la clave %1 del fichero %2.</source>
        <translation>The site of the scripts&apos; documentation has not been set. Its address is the key %1 of the file %2.</translation>
    </message>
    <message>
        <source>Asistente: Tablas</source>
        <translation>Wizard: Tables</translation>
    </message>
    <message>
        <source>Asistente: IdentificadorRef de objeto</source>
        <translation>Wizard: object reference identifier</translation>
    </message>
    <message>
        <source>Imprimir</source>
        <translation>Print</translation>
    </message>
    <message>
        <source>Imprimir a fichero pdf</source>
        <translation>Print to a PDF file</translation>
    </message>
    <message>
        <source>Ver ayuda</source>
        <translation>Show help</translation>
    </message>
    <message>
        <source>Ctrl+F1</source>
        <translation>Ctrl+F1</translation>
    </message>
    <message>
        <source>Verificar sintaxis JavaScript</source>
        <translation>Check JavaScript syntax</translation>
    </message>
    <message>
        <source>Conmutar punto de interrupción</source>
        <translation>Toggle breakpoint</translation>
    </message>
    <message>
        <source>Asistente: #include otro JavaScript</source>
        <translation>Wizard: #include another JavaScript</translation>
    </message>
    <message>
        <source>Abrir script #include</source>
        <translation>Open #include script</translation>
    </message>
    <message>
        <source>Cortar</source>
        <translation>Cut</translation>
    </message>
    <message>
        <source>Copiar</source>
        <translation>Copy</translation>
    </message>
    <message>
        <source>Pegar</source>
        <translation>Paste</translation>
    </message>
    <message>
        <source>Deshacer</source>
        <translation>Undo</translation>
    </message>
    <message>
        <source>Rehacer</source>
        <translation>Redo</translation>
    </message>
    <message>
        <source>Reduce %1</source>
        <translation>Zoom out %1</translation>
    </message>
    <message>
        <source>Amplia %1</source>
        <translation>Zoom in %1</translation>
    </message>
    <message>
        <source>Normal</source>
        <translation>Normal</translation>
    </message>
    <message>
        <source>Ampliar</source>
        <translation>Zoom in</translation>
    </message>
    <message>
        <source>Reducir</source>
        <translation>Zoom out</translation>
    </message>
    <message>
        <source>Numerar lineas</source>
        <translation>Number lines</translation>
    </message>
    <message>
        <source>Espacios visibles</source>
        <translation>Visible spaces</translation>
    </message>
    <message>
        <source>Auto indentación</source>
        <translation>Automatic indentation</translation>
    </message>
    <message>
        <source>Estilo de carpeta</source>
        <translation>Folding style</translation>
    </message>
    <message>
        <source>Ninguno</source>
        <translation>None</translation>
    </message>
    <message>
        <source>Plano</source>
        <translation>Flat</translation>
    </message>
    <message>
        <source>Círculo</source>
        <translation>Circle</translation>
    </message>
    <message>
        <source>Caja</source>
        <translation>Box</translation>
    </message>
    <message>
        <source>Círculo y árbol</source>
        <translation>Circle and tree</translation>
    </message>
    <message>
        <source>Caja y árbol</source>
        <translation>Box and tree</translation>
    </message>
    <message>
        <source>Fin de línea</source>
        <translation>End of line</translation>
    </message>
    <message>
        <source>Windows (CR+LF)</source>
        <translation>Windows (CR+LF)</translation>
    </message>
    <message>
        <source>Linux (LF)</source>
        <translation>Linux (LF)</translation>
    </message>
    <message>
        <source>Mac (CR)</source>
        <translation>Mac (CR)</translation>
    </message>
    <message>
        <source>Hacer zoom actual por defecto</source>
        <translation>Make the current zoom the default</translation>
    </message>
    <message>
        <source>Configuración</source>
        <translation>Settings</translation>
    </message>
    <message>
        <source>Impresión de documento</source>
        <translation>Print document</translation>
    </message>
    <message>
        <source>No se ha podido imprimir el documento</source>
        <translation>The document could not be printed</translation>
    </message>
    <message>
        <source>Exportar a pdf</source>
        <translation>Export to PDF</translation>
    </message>
    <message>
        <source>PDF Document</source>
        <translation>PDF Document</translation>
    </message>
    <message>
        <source>No se ha podido escribir el fichero %1: %2</source>
        <translation>The file %1 could not be written: %2</translation>
    </message>
</context>
<context>
    <name>VCEditorCodigo</name>
    <message>
        <source>No se ha podido cargar el fichero de api: %1</source>
        <translation>The API file could not be loaded: %1</translation>
    </message>
</context>
<context>
    <name>VCEditorFormulasDlg</name>
    <message>
        <source>Se perderán los cambios de la fórmula.</source>
        <translation>The changes to the formula will be lost.</translation>
    </message>
    <message>
        <source>Editor de fórmulas</source>
        <translation>Formula editor</translation>
    </message>
    <message>
        <source>Importar otro JavaScript</source>
        <translation>Import another JavaScript</translation>
    </message>
    <message>
        <source>&amp;Verificar</source>
        <translation>&amp;Check</translation>
    </message>
    <message>
        <source>F9</source>
        <translation>F9</translation>
    </message>
    <message>
        <source>Cor&amp;tar</source>
        <translation>Cu&amp;t</translation>
    </message>
    <message>
        <source>Mueve al portapapeles el elemento seleccionado</source>
        <translation>Moves the selection to the clipboard</translation>
    </message>
    <message>
        <source>&amp;Copiar</source>
        <translation>&amp;Copy</translation>
    </message>
    <message>
        <source>Copia al portapapeles el elemento seleccionado</source>
        <translation>Copies the selection to the clipboard</translation>
    </message>
    <message>
        <source>&amp;Pegar</source>
        <translation>&amp;Paste</translation>
    </message>
    <message>
        <source>Inserta el contenido del portapapeles</source>
        <translation>Inserts the contents of the clipboard</translation>
    </message>
    <message>
        <source>&amp;Deshacer cambios</source>
        <translation>&amp;Undo changes</translation>
    </message>
    <message>
        <source>Deshacer escritura</source>
        <translation>Undo typing</translation>
    </message>
    <message>
        <source>&amp;Rehacer cambios</source>
        <translation>&amp;Redo changes</translation>
    </message>
    <message>
        <source>Rehacer escritura</source>
        <translation>Redo typing</translation>
    </message>
    <message>
        <source>No se encontraron errores</source>
        <translation>No errors found</translation>
    </message>
    <message>
        <source>Resultado = %1</source>
        <translation>Result = %1</translation>
    </message>
    <message>
        <source>Errores encontrados en fórmula</source>
        <translation>Errors found in the formula</translation>
    </message>
    <message>
        <source>Continuar editando</source>
        <translation>Keep editing</translation>
    </message>
    <message>
        <source>Operadores</source>
        <translation>Operators</translation>
    </message>
    <message>
        <source>Funciones estándar</source>
        <translation>Standard functions</translation>
    </message>
    <message>
        <source>Funciones de dll</source>
        <translation>Library functions</translation>
    </message>
    <message>
        <source>Funciones de proceso</source>
        <translation>Project functions</translation>
    </message>
    <message>
        <source>Campos</source>
        <translation>Fields</translation>
    </message>
    <message>
        <source>Constantes</source>
        <translation>Constants</translation>
    </message>
    <message>
        <source>Variables globales</source>
        <translation>Global variables</translation>
    </message>
    <message>
        <source>Variables locales</source>
        <translation>Local variables</translation>
    </message>
    <message>
        <source>Variables sistema</source>
        <translation>System variables</translation>
    </message>
    <message>
        <source>Suma</source>
        <translation>Addition</translation>
    </message>
    <message>
        <source>Resta</source>
        <translation>Subtraction</translation>
    </message>
    <message>
        <source>Multiplicación</source>
        <translation>Multiplication</translation>
    </message>
    <message>
        <source>División</source>
        <translation>Division</translation>
    </message>
    <message>
        <source>Resto o módulo</source>
        <translation>Remainder or modulo</translation>
    </message>
    <message>
        <source>Incremento</source>
        <translation>Increment</translation>
    </message>
    <message>
        <source>Decremento</source>
        <translation>Decrement</translation>
    </message>
    <message>
        <source>Asignación</source>
        <translation>Assignment</translation>
    </message>
    <message>
        <source>Asignación y suma</source>
        <translation>Add and assign</translation>
    </message>
    <message>
        <source>Asignación y resta</source>
        <translation>Subtract and assign</translation>
    </message>
    <message>
        <source>Asignación y multiplicación</source>
        <translation>Multiply and assign</translation>
    </message>
    <message>
        <source>Asignación y división</source>
        <translation>Divide and assign</translation>
    </message>
    <message>
        <source>Asignación y módulo</source>
        <translation>Remainder and assign</translation>
    </message>
    <message>
        <source>Igual a</source>
        <translation>Equal to</translation>
    </message>
    <message>
        <source>No es igual a</source>
        <translation>Not equal to</translation>
    </message>
    <message>
        <source>Mayor que</source>
        <translation>Greater than</translation>
    </message>
    <message>
        <source>Menor que</source>
        <translation>Less than</translation>
    </message>
    <message>
        <source>Mayor o igual que</source>
        <translation>Greater than or equal to</translation>
    </message>
    <message>
        <source>Menor o igual que</source>
        <translation>Less than or equal to</translation>
    </message>
    <message>
        <source>Y lógico</source>
        <translation>Logical AND</translation>
    </message>
    <message>
        <source>O lógico</source>
        <translation>Logical OR</translation>
    </message>
    <message>
        <source>NO lógico</source>
        <translation>Logical NOT</translation>
    </message>
</context>
<context>
    <name>VCFormulaIdentificadorListDlg</name>
    <message>
        <source>Identificador</source>
        <translation>Identifier</translation>
    </message>
</context>
<context>
    <name>VCFoundInFilesModel</name>
    <message>
        <source>Fichero</source>
        <translation>File</translation>
    </message>
    <message>
        <source>Línea</source>
        <translation>Line</translation>
    </message>
</context>
<context>
    <name>VCFuncionesDllModel</name>
    <message>
        <source>ID</source>
        <translation>ID</translation>
    </message>
</context>
<context>
    <name>VCFuncionesModel</name>
    <message>
        <source>Función</source>
        <translation>Function</translation>
    </message>
    <message>
        <source>Descripción-</source>
        <translation>Description</translation>
    </message>
</context>
<context>
    <name>VCListaMapObjetosDlg</name>
    <message>
        <source>Objetos</source>
        <translation>Objects</translation>
    </message>
</context>
<context>
    <name>VCListaMapObjetosModel</name>
    <message>
        <source>Visor</source>
        <translation>Viewer</translation>
    </message>
</context>
<context>
    <name>VCPlataformasSosDlg</name>
    <message>
        <source>Plataformas y sistemas operativos</source>
        <translation>Platforms and operating systems</translation>
    </message>
</context>
<context>
    <name>VCPlataformasSosModel</name>
    <message>
        <source>Plataforma / Sistema operativo</source>
        <translation>Platform / Operating system</translation>
    </message>
    <message>
        <source>Todas las plataformas</source>
        <translation>All platforms</translation>
    </message>
</context>
<context>
    <name>VCSelectMapDlg</name>
    <message>
        <source>Añadir tipo de objeto</source>
        <translation>Add object type</translation>
    </message>
</context>
<context>
    <name>VCSelectMapObjetoDlg</name>
    <message>
        <source>Objetos</source>
        <translation>Objects</translation>
    </message>
</context>
<context>
    <name>VCSelectMapTablaDlg</name>
    <message>
        <source>Tablas</source>
        <translation>Tables</translation>
    </message>
</context>
<context>
    <name>VCTablaFormulasDlg</name>
    <message>
        <source>Fórmula</source>
        <translation>Formula</translation>
    </message>
</context>
<context>
    <name>VCVariablesSistemaModel</name>
    <message>
        <source>Variable</source>
        <translation>Variable</translation>
    </message>
    <message>
        <source>Descripción</source>
        <translation>Description</translation>
    </message>
</context>
</TS>
