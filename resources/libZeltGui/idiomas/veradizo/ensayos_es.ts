<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="es_ES" sourcelanguage="en">
<context>
    <name>QObject</name>
    <message>
        <source>CustomerID</source>
        <translation>CustomerID</translation>
    </message>
    <message>
        <source>Customer Identifical Number</source>
        <translation>Número de cliente</translation>
    </message>
    <message>
        <source>CompanyName</source>
        <translation>CompanyName</translation>
    </message>
    <message>
        <source>Company&apos;s Name</source>
        <translation>Nombre de la empresa</translation>
    </message>
    <message>
        <source>ContactName</source>
        <translation>ContactName</translation>
    </message>
    <message>
        <source>Contact&apos;s Name</source>
        <translation>Nombre del contacto</translation>
    </message>
    <message>
        <source>ContactTitle</source>
        <translation>ContactTitle</translation>
    </message>
    <message>
        <source>Title of contact</source>
        <translation>Cargo del contacto</translation>
    </message>
    <message>
        <source>Address</source>
        <translation>Address</translation>
    </message>
    <message>
        <source>Company&apos;s Address</source>
        <translation>Dirección de la empresa</translation>
    </message>
    <message>
        <source>The file is not an %1 version 1.0 test data file.</source>
        <translation>No es un fichero de datos de prueba %1 de la versión 1.0.</translation>
    </message>
</context>
<context>
    <name>VERDGraphItemTestDialog</name>
    <message>
        <source>Dialog</source>
        <translation>Diálogo</translation>
    </message>
    <message>
        <source>Basic options</source>
        <translation>Opciones básicas</translation>
    </message>
    <message>
        <source>String:</source>
        <translation>Texto:</translation>
    </message>
    <message>
        <source>Integer:</source>
        <translation>Entero:</translation>
    </message>
    <message>
        <source>Double:</source>
        <translation>Decimal:</translation>
    </message>
    <message>
        <source>Date:</source>
        <translation>Fecha:</translation>
    </message>
    <message>
        <source>Datetime:</source>
        <translation>Fecha y hora:</translation>
    </message>
    <message>
        <source>Time:</source>
        <translation>Hora:</translation>
    </message>
    <message>
        <source>Checkbox</source>
        <translation>Casilla</translation>
    </message>
    <message>
        <source>RadioButton1</source>
        <translation>Opción 1</translation>
    </message>
    <message>
        <source>RadioButton2</source>
        <translation>Opción 2</translation>
    </message>
    <message>
        <source>Combobox:</source>
        <translation>Lista:</translation>
    </message>
    <message>
        <source>Cherry</source>
        <translation>Cereza</translation>
    </message>
    <message>
        <source>Apple</source>
        <translation>Manzana</translation>
    </message>
    <message>
        <source>Banana</source>
        <translation>Plátano</translation>
    </message>
    <message>
        <source>Orange</source>
        <translation>Naranja</translation>
    </message>
    <message>
        <source>Grapefruit</source>
        <translation>Pomelo</translation>
    </message>
    <message>
        <source>Strawberry</source>
        <translation>Fresa</translation>
    </message>
    <message>
        <source>Dial:</source>
        <translation>Dial:</translation>
    </message>
    <message>
        <source>Slider:</source>
        <translation>Deslizador:</translation>
    </message>
    <message>
        <source>Slider 2:</source>
        <translation>Deslizador 2:</translation>
    </message>
    <message>
        <source>Description</source>
        <translation>Descripción</translation>
    </message>
    <message>
        <source>Graph</source>
        <translation>Gráfico</translation>
    </message>
    <message>
        <source>Number of columns:</source>
        <translation>Número de columnas:</translation>
    </message>
    <message>
        <source>Color1:</source>
        <translation>Color 1:</translation>
    </message>
    <message>
        <source>Color2:</source>
        <translation>Color 2:</translation>
    </message>
    <message>
        <source>Color3:</source>
        <translation>Color 3:</translation>
    </message>
</context>
<context>
    <name>VERDMainWindow</name>
    <message>
        <source>Report error</source>
        <translation>Error en el informe</translation>
    </message>
    <message>
        <source>Save to PDF file</source>
        <translation>Guardar en un fichero PDF</translation>
    </message>
    <message>
        <source>Pdf file (*.pdf)</source>
        <translation>Fichero PDF (*.pdf)</translation>
    </message>
    <message>
        <source>Save to SVG file(s)</source>
        <translation>Guardar en ficheros SVG</translation>
    </message>
    <message>
        <source>Svg files (*.svg)</source>
        <translation>Ficheros SVG (*.svg)</translation>
    </message>
    <message>
        <source>Save to Image file(s)</source>
        <translation>Guardar en ficheros de imagen</translation>
    </message>
    <message>
        <source>Images (*.png *.jpg *.jpeg *.bmp *.ppm *.tiff)</source>
        <translation>Imágenes (*.png *.jpg *.jpeg *.bmp *.ppm *.tiff)</translation>
    </message>
    <message>
        <source>Save to Text file</source>
        <translation>Guardar en un fichero de texto</translation>
    </message>
    <message>
        <source>Text file (*.txt *.html *.htm *.xml *.xls *.csv)</source>
        <translation>Fichero de texto (*.txt *.html *.htm *.xml *.xls *.csv)</translation>
    </message>
    <message>
        <source>Save to HTML file</source>
        <translation>Guardar en un fichero HTML</translation>
    </message>
    <message>
        <source>Html file (*.html)</source>
        <translation>Fichero HTML (*.html)</translation>
    </message>
    <message>
        <source>Save to XLS file</source>
        <translation>Guardar en un fichero XLS</translation>
    </message>
    <message>
        <source>Xls file (*.xls *.html)</source>
        <translation>Fichero XLS (*.xls *.html)</translation>
    </message>
    <message>
        <source>Get parameter</source>
        <translation>Valor del parámetro</translation>
    </message>
    <message>
        <source>Cancel</source>
        <translation>Cancelar</translation>
    </message>
    <message>
        <source>Report runtime: %1 ms</source>
        <translation>Duración del informe: %1 ms</translation>
    </message>
    <message>
        <source>Barcode error</source>
        <translation>Error en el código de barras</translation>
    </message>
    <message>
        <source>Zint executable is not found.</source>
        <translation>No se encuentra el programa Zint.</translation>
    </message>
</context>
<context>
    <name>VERDParameterDialogUI</name>
    <message>
        <source>Parameters</source>
        <translation>Parámetros</translation>
    </message>
</context>
<context>
    <name>VERDRunnerDialog</name>
    <message>
        <source>Run</source>
        <translation>Ejecutar</translation>
    </message>
</context>
<context>
    <name>VERDRunnerDialogUI</name>
    <message>
        <source>Run report</source>
        <translation>Ejecutar el informe</translation>
    </message>
    <message>
        <source>Report output</source>
        <translation>Salida del informe</translation>
    </message>
    <message>
        <source>VERadizo preview</source>
        <translation>Vista previa de VERadizo</translation>
    </message>
    <message>
        <source>Qt print preview</source>
        <translation>Vista previa de impresión de Qt</translation>
    </message>
    <message>
        <source>Printer</source>
        <translation>Impresora</translation>
    </message>
    <message>
        <source>PDF file</source>
        <translation>Fichero PDF</translation>
    </message>
    <message>
        <source>SVG file(s)</source>
        <translation>Ficheros SVG</translation>
    </message>
    <message>
        <source>Image file(s)</source>
        <translation>Ficheros de imagen</translation>
    </message>
    <message>
        <source>HTML file</source>
        <translation>Fichero HTML</translation>
    </message>
    <message>
        <source>Excel file</source>
        <translation>Fichero de Excel</translation>
    </message>
    <message>
        <source>Text file</source>
        <translation>Fichero de texto</translation>
    </message>
    <message>
        <source>Batch mode</source>
        <translation>Por lotes</translation>
    </message>
    <message>
        <source>Run reports in batch mode</source>
        <translation>Ejecutar los informes en un lote</translation>
    </message>
    <message>
        <source>Parameters</source>
        <translation>Parámetros</translation>
    </message>
    <message>
        <source>Settings</source>
        <translation>Ajustes</translation>
    </message>
    <message>
        <source>Page range:</source>
        <translation>Intervalo de páginas:</translation>
    </message>
</context>
<context>
    <name>VERDShapePropertyManager</name>
    <message>
        <source>Line &amp;color...</source>
        <translation>&amp;Color de la línea...</translation>
    </message>
    <message>
        <source>Fill &amp;color...</source>
        <translation>&amp;Color del relleno...</translation>
    </message>
</context>
<context>
    <name>VERDTestDataWindow</name>
    <message>
        <source>Test data editor</source>
        <translation>Editor de datos de prueba</translation>
    </message>
    <message>
        <source>Save warning</source>
        <translation>Aviso al guardar</translation>
    </message>
    <message>
        <source>&apos;%1&apos; has been modified.
Do you want to save your changes?</source>
        <translation>Se ha modificado &apos;%1&apos;.
¿Desea guardar los cambios?</translation>
    </message>
    <message>
        <source>Open test data file</source>
        <translation>Abrir un fichero de datos de prueba</translation>
    </message>
    <message>
        <source>Test data files (*.xml)</source>
        <translation>Ficheros de datos de prueba (*.xml)</translation>
    </message>
    <message>
        <source>An error occured while opening %1.</source>
        <translation>Se ha producido un error al abrir %1.</translation>
    </message>
    <message>
        <source>Line: %1 Column: %2</source>
        <translation>Línea: %1 Columna: %2</translation>
    </message>
    <message>
        <source>Open error</source>
        <translation>Error al abrir</translation>
    </message>
    <message>
        <source>Save As</source>
        <translation>Guardar como</translation>
    </message>
    <message>
        <source>Cannot write file %1:
%2</source>
        <translation>No se puede escribir el fichero %1:
%2</translation>
    </message>
    <message>
        <source>testdata%1</source>
        <translation>datos%1</translation>
    </message>
    <message>
        <source>Are you sure to remove test data %1?</source>
        <translation>¿Quiere eliminar los datos de prueba %1?</translation>
    </message>
    <message>
        <source>Remove warning</source>
        <translation>Confirmar eliminación</translation>
    </message>
    <message>
        <source>col%1</source>
        <translation>col%1</translation>
    </message>
    <message>
        <source>Select text file</source>
        <translation>Seleccionar un fichero de texto</translation>
    </message>
    <message>
        <source>Text files (*.txt)</source>
        <translation>Ficheros de texto (*.txt)</translation>
    </message>
</context>
<context>
    <name>VERDTestDataWindowUI</name>
    <message>
        <source>ID (name):</source>
        <translation>ID (nombre):</translation>
    </message>
    <message>
        <source>Datasource type:</source>
        <translation>Tipo de origen de datos:</translation>
    </message>
    <message>
        <source>String list (QStringList)</source>
        <translation>Lista de textos (QStringList)</translation>
    </message>
    <message>
        <source>Item model (QStandardItemModel)</source>
        <translation>Modelo de elementos (QStandardItemModel)</translation>
    </message>
    <message>
        <source>String parameter (QString)</source>
        <translation>Parámetro de texto (QString)</translation>
    </message>
    <message>
        <source>Column separator:</source>
        <translation>Separador de columnas:</translation>
    </message>
    <message>
        <source>Tab</source>
        <translation>Tabulador</translation>
    </message>
    <message>
        <source>Enabled / Add to report</source>
        <translation>Activo / Añadir al informe</translation>
    </message>
    <message>
        <source>File</source>
        <translation>Archivo</translation>
    </message>
    <message>
        <source>Operations</source>
        <translation>Operaciones</translation>
    </message>
    <message>
        <source>File toolbar</source>
        <translation>Barra de archivo</translation>
    </message>
    <message>
        <source>Operations toolbar</source>
        <translation>Barra de operaciones</translation>
    </message>
    <message>
        <source>Test data list:</source>
        <translation>Datos de prueba:</translation>
    </message>
    <message>
        <source>&amp;New</source>
        <translation>&amp;Nuevo</translation>
    </message>
    <message>
        <source>&amp;Open</source>
        <translation>&amp;Abrir</translation>
    </message>
    <message>
        <source>Open test data file</source>
        <translation>Abrir un fichero de datos de prueba</translation>
    </message>
    <message>
        <source>&amp;Save</source>
        <translation>&amp;Guardar</translation>
    </message>
    <message>
        <source>Save as...</source>
        <translation>Guardar como...</translation>
    </message>
    <message>
        <source>Close</source>
        <translation>Cerrar</translation>
    </message>
    <message>
        <source>Add new data table</source>
        <translation>Añadir una tabla de datos</translation>
    </message>
    <message>
        <source>Remove data table</source>
        <translation>Eliminar la tabla de datos</translation>
    </message>
    <message>
        <source>Add row</source>
        <translation>Añadir una fila</translation>
    </message>
    <message>
        <source>Insert row</source>
        <translation>Insertar una fila</translation>
    </message>
    <message>
        <source>Remove row</source>
        <translation>Eliminar la fila</translation>
    </message>
    <message>
        <source>Add column</source>
        <translation>Añadir una columna</translation>
    </message>
    <message>
        <source>Insert column</source>
        <translation>Insertar una columna</translation>
    </message>
    <message>
        <source>Remove column</source>
        <translation>Eliminar la columna</translation>
    </message>
    <message>
        <source>Load content from file...</source>
        <translation>Cargar el contenido de un fichero...</translation>
    </message>
</context>
<context>
    <name>VERDTextOutputTemplateSelect</name>
    <message>
        <source>Text output template</source>
        <translation>Plantilla de la salida de texto</translation>
    </message>
    <message>
        <source>Text output template file:</source>
        <translation>Fichero de la plantilla:</translation>
    </message>
    <message>
        <source>Template files</source>
        <translation>Ficheros de plantilla</translation>
    </message>
</context>
<context>
    <name>VERDTextPropertyManager</name>
    <message>
        <source>&amp;Bold</source>
        <translation>&amp;Negrita</translation>
    </message>
    <message>
        <source>&amp;Italic</source>
        <translation>C&amp;ursiva</translation>
    </message>
    <message>
        <source>&amp;Underline</source>
        <translation>&amp;Subrayado</translation>
    </message>
    <message>
        <source>Left</source>
        <translation>Izquierda</translation>
    </message>
    <message>
        <source>Align text to left</source>
        <translation>Alinear el texto a la izquierda</translation>
    </message>
    <message>
        <source>Center</source>
        <translation>Centro</translation>
    </message>
    <message>
        <source>Align text to center horizontally</source>
        <translation>Centrar el texto horizontalmente</translation>
    </message>
    <message>
        <source>Right</source>
        <translation>Derecha</translation>
    </message>
    <message>
        <source>Align text to right</source>
        <translation>Alinear el texto a la derecha</translation>
    </message>
    <message>
        <source>Justify</source>
        <translation>Justificar</translation>
    </message>
    <message>
        <source>Align text to justify</source>
        <translation>Justificar el texto</translation>
    </message>
    <message>
        <source>Top</source>
        <translation>Arriba</translation>
    </message>
    <message>
        <source>Align text to top</source>
        <translation>Alinear el texto arriba</translation>
    </message>
    <message>
        <source>Middle</source>
        <translation>En medio</translation>
    </message>
    <message>
        <source>Align text to center vertically</source>
        <translation>Centrar el texto verticalmente</translation>
    </message>
    <message>
        <source>Bottom</source>
        <translation>Abajo</translation>
    </message>
    <message>
        <source>Align text to bottom</source>
        <translation>Alinear el texto abajo</translation>
    </message>
    <message>
        <source>Text &amp;color...</source>
        <translation>&amp;Color del texto...</translation>
    </message>
</context>
</TS>
