<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="es_ES" sourcelanguage="en">
<context>
    <name>QObject</name>
    <message>
        <source>Left</source>
        <translation>Izquierda</translation>
    </message>
    <message>
        <source>Right</source>
        <translation>Derecha</translation>
    </message>
    <message>
        <source>H.Center</source>
        <translation>Centro horizontal</translation>
    </message>
    <message>
        <source>Justify</source>
        <translation>Justificado</translation>
    </message>
    <message>
        <source>Top</source>
        <translation>Arriba</translation>
    </message>
    <message>
        <source>Bottom</source>
        <translation>Abajo</translation>
    </message>
    <message>
        <source>V.Center</source>
        <translation>Centro vertical</translation>
    </message>
</context>
<context>
    <name>QtColorComboBox</name>
    <message>
        <source>Black</source>
        <translation>Negro</translation>
    </message>
    <message>
        <source>White</source>
        <translation>Blanco</translation>
    </message>
    <message>
        <source>Red</source>
        <translation>Rojo</translation>
    </message>
    <message>
        <source>Dark red</source>
        <translation>Rojo oscuro</translation>
    </message>
    <message>
        <source>Green</source>
        <translation>Verde</translation>
    </message>
    <message>
        <source>Dark green</source>
        <translation>Verde oscuro</translation>
    </message>
    <message>
        <source>Blue</source>
        <translation>Azul</translation>
    </message>
    <message>
        <source>Dark blue</source>
        <translation>Azul oscuro</translation>
    </message>
    <message>
        <source>Cyan</source>
        <translation>Cian</translation>
    </message>
    <message>
        <source>Dark cyan</source>
        <translation>Cian oscuro</translation>
    </message>
    <message>
        <source>Magenta</source>
        <translation>Magenta</translation>
    </message>
    <message>
        <source>Dark magenta</source>
        <translation>Magenta oscuro</translation>
    </message>
    <message>
        <source>Yellow</source>
        <translation>Amarillo</translation>
    </message>
    <message>
        <source>Dark yellow</source>
        <translation>Amarillo oscuro</translation>
    </message>
    <message>
        <source>Gray</source>
        <translation>Gris</translation>
    </message>
    <message>
        <source>Dark gray</source>
        <translation>Gris oscuro</translation>
    </message>
    <message>
        <source>Light gray</source>
        <translation>Gris claro</translation>
    </message>
    <message>
        <source>User color %1</source>
        <translation>Color propio %1</translation>
    </message>
    <message>
        <source>More...</source>
        <translation>Más...</translation>
    </message>
    <message>
        <source>User Color 99</source>
        <translation>Color propio 99</translation>
    </message>
</context>
<context>
    <name>VEColorCombo</name>
    <message>
        <source>Custom...</source>
        <translation>Otro...</translation>
    </message>
</context>
<context>
    <name>VEColorPicker</name>
    <message>
        <source>Choose color...</source>
        <translation>Elegir color...</translation>
    </message>
</context>
<context>
    <name>VERDBarcodePropDialogUI</name>
    <message>
        <source>Barcode properties</source>
        <translation>Propiedades del código de barras</translation>
    </message>
    <message>
        <source>Barcode</source>
        <translation>Código de barras</translation>
    </message>
    <message>
        <source>Item source type:</source>
        <translation>Tipo de origen:</translation>
    </message>
    <message>
        <source>Barcode type</source>
        <translation>Tipo de código</translation>
    </message>
    <message>
        <source>Datasource column</source>
        <translation>Columna del origen de datos</translation>
    </message>
    <message>
        <source>Static barcode data</source>
        <translation>Datos fijos del código</translation>
    </message>
    <message>
        <source>Appearance</source>
        <translation>Aspecto</translation>
    </message>
    <message>
        <source>Height ratio</source>
        <translation>Proporción de altura</translation>
    </message>
    <message>
        <source>Auto</source>
        <translation>Auto</translation>
    </message>
    <message>
        <source>Border type</source>
        <translation>Tipo de borde</translation>
    </message>
    <message>
        <source>No border</source>
        <translation>Sin borde</translation>
    </message>
    <message>
        <source>Bind</source>
        <translation>Arriba y abajo</translation>
    </message>
    <message>
        <source>Box</source>
        <translation>Marco</translation>
    </message>
    <message>
        <source>Whitespace</source>
        <translation>Margen en blanco</translation>
    </message>
    <message>
        <source>Border width</source>
        <translation>Grosor del borde</translation>
    </message>
    <message>
        <source>Rotation</source>
        <translation>Giro</translation>
    </message>
    <message>
        <source>Foreground color</source>
        <translation>Color de las barras</translation>
    </message>
    <message>
        <source>Show barcode text</source>
        <translation>Mostrar el texto del código</translation>
    </message>
    <message>
        <source>Background color</source>
        <translation>Color de fondo</translation>
    </message>
    <message>
        <source>Options</source>
        <translation>Opciones</translation>
    </message>
    <message>
        <source>Structured primary message (Maxicode and Composite)</source>
        <translation>Mensaje primario estructurado (Maxicode y compuestos)</translation>
    </message>
    <message>
        <source>Encoding mode (Maxicode and Composite)</source>
        <translation>Modo de codificación (Maxicode y compuestos)</translation>
    </message>
    <message>
        <source>Error correction level (PDF417 and QR Code) </source>
        <translation>Nivel de corrección de errores (PDF417 y QR) </translation>
    </message>
    <message>
        <source>Number of columns (PDF417)</source>
        <translation>Número de columnas (PDF417)</translation>
    </message>
    <message>
        <source>Version (QR Code)</source>
        <translation>Versión (QR)</translation>
    </message>
</context>
<context>
    <name>VERDCodeEditDialog</name>
    <message>
        <source>Code editor</source>
        <translation>Editor de código</translation>
    </message>
</context>
<context>
    <name>VERDCondFormatButton</name>
    <message>
        <source>Conditional format...</source>
        <translation>Formato condicional...</translation>
    </message>
</context>
<context>
    <name>VERDCrossTabCellModel</name>
    <message>
        <source>Corner header</source>
        <translation>Cabecera de la esquina</translation>
    </message>
    <message>
        <source>Column header</source>
        <translation>Cabecera de columna</translation>
    </message>
    <message>
        <source>Side summary header</source>
        <translation>Cabecera del total lateral</translation>
    </message>
    <message>
        <source>Row header</source>
        <translation>Cabecera de fila</translation>
    </message>
    <message>
        <source>Data</source>
        <translation>Datos</translation>
    </message>
    <message>
        <source>Side summary data</source>
        <translation>Datos del total lateral</translation>
    </message>
    <message>
        <source>Bottom summary header</source>
        <translation>Cabecera del total inferior</translation>
    </message>
    <message>
        <source>Bottom summary data</source>
        <translation>Datos del total inferior</translation>
    </message>
    <message>
        <source>Cross summary data</source>
        <translation>Total general</translation>
    </message>
</context>
<context>
    <name>VERDCrossTabDialog</name>
    <message>
        <source>Cross tab settings</source>
        <translation>Propiedades de la tabla cruzada</translation>
    </message>
    <message>
        <source>Table properties</source>
        <translation>Tabla</translation>
    </message>
    <message>
        <source>Table data source</source>
        <translation>Origen de datos de la tabla</translation>
    </message>
    <message>
        <source>Data source ID</source>
        <translation>Origen de datos</translation>
    </message>
    <message>
        <source>Hidden columns</source>
        <translation>Columnas ocultas</translation>
    </message>
    <message>
        <source>Comma separated list of hidden data columns</source>
        <translation>Columnas de datos que se ocultan, separadas por comas</translation>
    </message>
    <message>
        <source>Column title source</source>
        <translation>Origen de los títulos de columna</translation>
    </message>
    <message>
        <source>Sizes and spaces</source>
        <translation>Tamaños y espacios</translation>
    </message>
    <message>
        <source>Column widths</source>
        <translation>Ancho de las columnas</translation>
    </message>
    <message>
        <source> mm</source>
        <translation> mm</translation>
    </message>
    <message>
        <source>Auto</source>
        <translation>Auto</translation>
    </message>
    <message>
        <source>Row heights</source>
        <translation>Alto de las filas</translation>
    </message>
    <message>
        <source>Cell padding</source>
        <translation>Margen de las celdas</translation>
    </message>
    <message>
        <source>Cell spacing</source>
        <translation>Espacio entre celdas</translation>
    </message>
    <message>
        <source>Table spacing</source>
        <translation>Espacio entre tablas</translation>
    </message>
    <message>
        <source>Space between tables when table breaks to new line</source>
        <translation>Espacio entre los tramos de una tabla que no cabe a lo ancho</translation>
    </message>
    <message>
        <source>Section sizes</source>
        <translation>Tamaños por zonas</translation>
    </message>
    <message>
        <source>Header column width</source>
        <translation>Ancho de la cabecera</translation>
    </message>
    <message>
        <source>Data column width</source>
        <translation>Ancho de los datos</translation>
    </message>
    <message>
        <source>Total column width</source>
        <translation>Ancho del total</translation>
    </message>
    <message>
        <source>Header row height</source>
        <translation>Alto de la cabecera</translation>
    </message>
    <message>
        <source>Data row height</source>
        <translation>Alto de los datos</translation>
    </message>
    <message>
        <source>Total row height</source>
        <translation>Alto del total</translation>
    </message>
    <message>
        <source>Show table parts</source>
        <translation>Partes visibles</translation>
    </message>
    <message>
        <source>Column header</source>
        <translation>Cabecera de columna</translation>
    </message>
    <message>
        <source>Row header</source>
        <translation>Cabecera de fila</translation>
    </message>
    <message>
        <source>Bottom summary</source>
        <translation>Total inferior</translation>
    </message>
    <message>
        <source>Side summary</source>
        <translation>Total lateral</translation>
    </message>
    <message>
        <source>Break table when page breaks</source>
        <translation>Partir la tabla entre páginas</translation>
    </message>
    <message>
        <source>Cell properties</source>
        <translation>Celdas</translation>
    </message>
    <message>
        <source>Foreground</source>
        <translation>Contenido</translation>
    </message>
    <message>
        <source>Data</source>
        <translation>Datos</translation>
    </message>
    <message>
        <source>Data type</source>
        <translation>Tipo de dato</translation>
    </message>
    <message>
        <source>Text</source>
        <translation>Texto</translation>
    </message>
    <message>
        <source>Numeric</source>
        <translation>Número</translation>
    </message>
    <message>
        <source>Date</source>
        <translation>Fecha</translation>
    </message>
    <message>
        <source>DateTime</source>
        <translation>Fecha y hora</translation>
    </message>
    <message>
        <source>Boolean</source>
        <translation>Booleano</translation>
    </message>
    <message>
        <source>Static cell text</source>
        <translation>Texto fijo de la celda</translation>
    </message>
    <message>
        <source>Format arg string</source>
        <translation>Plantilla de formato</translation>
    </message>
    <message>
        <source>Style</source>
        <translation>Estilo</translation>
    </message>
    <message>
        <source>Font</source>
        <translation>Fuente</translation>
    </message>
    <message>
        <source>Font size</source>
        <translation>Tamaño</translation>
    </message>
    <message>
        <source>Bold</source>
        <translation>Negrita</translation>
    </message>
    <message>
        <source>Italic</source>
        <translation>Cursiva</translation>
    </message>
    <message>
        <source>Underline</source>
        <translation>Subrayado</translation>
    </message>
    <message>
        <source>Text color</source>
        <translation>Color del texto</translation>
    </message>
    <message>
        <source>Rotation</source>
        <translation>Giro</translation>
    </message>
    <message>
        <source>Align</source>
        <translation>Alineación</translation>
    </message>
    <message>
        <source>Horizontally</source>
        <translation>Horizontal</translation>
    </message>
    <message>
        <source>Left</source>
        <translation>Izquierda</translation>
    </message>
    <message>
        <source>Right</source>
        <translation>Derecha</translation>
    </message>
    <message>
        <source>Center</source>
        <translation>Centro</translation>
    </message>
    <message>
        <source>Vertically</source>
        <translation>Vertical</translation>
    </message>
    <message>
        <source>Top</source>
        <translation>Arriba</translation>
    </message>
    <message>
        <source>Bottom</source>
        <translation>Abajo</translation>
    </message>
    <message>
        <source>Background</source>
        <translation>Fondo</translation>
    </message>
    <message>
        <source>Background mode</source>
        <translation>Modo de fondo</translation>
    </message>
    <message>
        <source>Transparent</source>
        <translation>Transparente</translation>
    </message>
    <message>
        <source>Opaque</source>
        <translation>Opaco</translation>
    </message>
    <message>
        <source>Fill pattern</source>
        <translation>Trama</translation>
    </message>
    <message>
        <source>Background color</source>
        <translation>Color de fondo</translation>
    </message>
    <message>
        <source>Number</source>
        <translation>Número</translation>
    </message>
    <message>
        <source>Number format</source>
        <translation>Formato del número</translation>
    </message>
    <message>
        <source>Formatted number</source>
        <translation>Dar formato al número</translation>
    </message>
    <message>
        <source>Localized</source>
        <translation>Con la configuración regional</translation>
    </message>
    <message>
        <source>Blank if zero</source>
        <translation>En blanco si es cero</translation>
    </message>
    <message>
        <source>Format code</source>
        <translation>Código de formato</translation>
    </message>
    <message>
        <source>Precision</source>
        <translation>Precisión</translation>
    </message>
    <message>
        <source>Field width</source>
        <translation>Ancho del campo</translation>
    </message>
    <message>
        <source>Fill character</source>
        <translation>Carácter de relleno</translation>
    </message>
    <message>
        <source>Borders</source>
        <translation>Bordes</translation>
    </message>
    <message>
        <source>Pivot table</source>
        <translation>Tabla dinámica</translation>
    </message>
    <message>
        <source>Pivot table settings</source>
        <translation>Opciones de la tabla dinámica</translation>
    </message>
    <message>
        <source>Create Pivot table</source>
        <translation>Crear una tabla dinámica</translation>
    </message>
    <message>
        <source>Aggregate function</source>
        <translation>Función de agregado</translation>
    </message>
    <message>
        <source>Count</source>
        <translation>Cuenta</translation>
    </message>
    <message>
        <source>Summary</source>
        <translation>Suma</translation>
    </message>
    <message>
        <source>Average</source>
        <translation>Media</translation>
    </message>
    <message>
        <source>Standard deviation</source>
        <translation>Desviación típica</translation>
    </message>
    <message>
        <source>Minimum</source>
        <translation>Mínimo</translation>
    </message>
    <message>
        <source>Maximum</source>
        <translation>Máximo</translation>
    </message>
    <message>
        <source>Row source</source>
        <translation>Cabeceras de columna</translation>
    </message>
    <message>
        <source>Column source</source>
        <translation>Cabeceras de fila</translation>
    </message>
    <message>
        <source>Value source</source>
        <translation>Valores</translation>
    </message>
    <message>
        <source>Its values head the columns of the table</source>
        <translation>Campo cuyos valores encabezan las columnas de la tabla</translation>
    </message>
    <message>
        <source>Its values head the rows of the table</source>
        <translation>Campo cuyos valores encabezan las filas de la tabla</translation>
    </message>
    <message>
        <source>Auto sort header data</source>
        <translation>Ordenar las cabeceras</translation>
    </message>
</context>
<context>
    <name>VERDDataSourceTree</name>
    <message>
        <source>Data Sources</source>
        <translation>Orígenes de datos</translation>
    </message>
    <message>
        <source>Variables</source>
        <translation>Variables</translation>
    </message>
    <message>
        <source>System Variables</source>
        <translation>Variables del sistema</translation>
    </message>
    <message>
        <source>Parameters</source>
        <translation>Parámetros</translation>
    </message>
</context>
<context>
    <name>VERDDataSourceTreeDockWidget</name>
    <message>
        <source>Data Source Manager</source>
        <translation>Gestor de orígenes de datos</translation>
    </message>
    <message>
        <source>Data Sources</source>
        <translation>Orígenes de datos</translation>
    </message>
</context>
<context>
    <name>VERDExpressionBuilderDialog</name>
    <message>
        <source>Expression Builder</source>
        <translation>Generador de expresiones</translation>
    </message>
    <message>
        <source>Field source type:</source>
        <translation>Tipo de origen:</translation>
    </message>
    <message>
        <source>Data source:</source>
        <translation>Origen de datos:</translation>
    </message>
    <message>
        <source>Data source function:</source>
        <translation>Función del origen:</translation>
    </message>
    <message>
        <source>Column:</source>
        <translation>Columna:</translation>
    </message>
    <message>
        <source>Value function:</source>
        <translation>Función del valor:</translation>
    </message>
    <message>
        <source>Variable:</source>
        <translation>Variable:</translation>
    </message>
    <message>
        <source>Parameter:</source>
        <translation>Parámetro:</translation>
    </message>
    <message>
        <source>Data Sources</source>
        <translation>Orígenes de datos</translation>
    </message>
    <message>
        <source>Role:</source>
        <translation>Rol:</translation>
    </message>
    <message>
        <source>Clear</source>
        <translation>Borrar</translation>
    </message>
</context>
<context>
    <name>VERDFieldExpWidgetUI</name>
    <message>
        <source>Form</source>
        <translation>Formulario</translation>
    </message>
    <message>
        <source>Build expression...</source>
        <translation>Generar expresión...</translation>
    </message>
</context>
<context>
    <name>VERDFieldPropDialog</name>
    <message>
        <source>Field settings. ID:%1</source>
        <translation>Propiedades del campo. ID: %1</translation>
    </message>
    <message>
        <source>Field</source>
        <translation>Campo</translation>
    </message>
</context>
<context>
    <name>VERDFieldPropDialogUI</name>
    <message>
        <source>Field properties</source>
        <translation>Propiedades del campo</translation>
    </message>
    <message>
        <source>Field source type:</source>
        <translation>Tipo de origen:</translation>
    </message>
    <message>
        <source>Data type:</source>
        <translation>Tipo de dato:</translation>
    </message>
    <message>
        <source>Text</source>
        <translation>Texto</translation>
    </message>
    <message>
        <source>Numeric</source>
        <translation>Número</translation>
    </message>
    <message>
        <source>Date</source>
        <translation>Fecha</translation>
    </message>
    <message>
        <source>DateTime</source>
        <translation>Fecha y hora</translation>
    </message>
    <message>
        <source>Time</source>
        <translation>Hora</translation>
    </message>
    <message>
        <source>Boolean</source>
        <translation>Booleano</translation>
    </message>
    <message>
        <source>General</source>
        <translation>General</translation>
    </message>
    <message>
        <source>Options</source>
        <translation>Opciones</translation>
    </message>
    <message>
        <source>Number formating</source>
        <translation>Dar formato al número</translation>
    </message>
    <message>
        <source>Use localized settings</source>
        <translation>Usar la configuración regional</translation>
    </message>
    <message>
        <source>Blank if value equals zero</source>
        <translation>En blanco si es cero</translation>
    </message>
    <message>
        <source>Decimals</source>
        <translation>Decimales</translation>
    </message>
    <message>
        <source>Decimal precision</source>
        <translation>Número de decimales</translation>
    </message>
    <message>
        <source>Field width</source>
        <translation>Ancho del campo</translation>
    </message>
    <message>
        <source>Auto</source>
        <translation>Auto</translation>
    </message>
    <message>
        <source>Format character</source>
        <translation>Carácter de formato</translation>
    </message>
    <message>
        <source>Date/Time</source>
        <translation>Fecha y hora</translation>
    </message>
    <message>
        <source>Date / DateTime format:</source>
        <translation>Formato de fecha y hora:</translation>
    </message>
</context>
<context>
    <name>VERDFillPatternCombo</name>
    <message>
        <source>No fill</source>
        <translation>Sin relleno</translation>
    </message>
    <message>
        <source>Solid</source>
        <translation>Sólido</translation>
    </message>
    <message>
        <source>Dense1</source>
        <translation>Densa 1</translation>
    </message>
    <message>
        <source>Dense2</source>
        <translation>Densa 2</translation>
    </message>
    <message>
        <source>Dense3</source>
        <translation>Densa 3</translation>
    </message>
    <message>
        <source>Dense4</source>
        <translation>Densa 4</translation>
    </message>
    <message>
        <source>Dense5</source>
        <translation>Densa 5</translation>
    </message>
    <message>
        <source>Dense6</source>
        <translation>Densa 6</translation>
    </message>
    <message>
        <source>Dense7</source>
        <translation>Densa 7</translation>
    </message>
    <message>
        <source>Horizontal</source>
        <translation>Horizontal</translation>
    </message>
    <message>
        <source>Vertical</source>
        <translation>Vertical</translation>
    </message>
    <message>
        <source>Cross</source>
        <translation>Cuadrícula</translation>
    </message>
    <message>
        <source>B.diagonal</source>
        <translation>Diagonal ascendente</translation>
    </message>
    <message>
        <source>F.diagonal</source>
        <translation>Diagonal descendente</translation>
    </message>
    <message>
        <source>Diagonal cross</source>
        <translation>Cuadrícula diagonal</translation>
    </message>
    <message>
        <source>Linear gradient</source>
        <translation>Degradado lineal</translation>
    </message>
    <message>
        <source>Concial gradient</source>
        <translation>Degradado cónico</translation>
    </message>
    <message>
        <source>Radial gradient</source>
        <translation>Degradado radial</translation>
    </message>
    <message>
        <source>Texture</source>
        <translation>Textura</translation>
    </message>
</context>
<context>
    <name>VERDGraphPropDialogUI</name>
    <message>
        <source>Graph/Custom item properties</source>
        <translation>Propiedades del gráfico</translation>
    </message>
    <message>
        <source>Graph/Custom item</source>
        <translation>Gráfico o elemento personalizado</translation>
    </message>
    <message>
        <source>Item resource:</source>
        <translation>Tipo de origen:</translation>
    </message>
    <message>
        <source>Class ID:</source>
        <translation>ID de la clase:</translation>
    </message>
    <message>
        <source>Datasource column:</source>
        <translation>Columna del origen de datos:</translation>
    </message>
    <message>
        <source>Graph/Item static definition:</source>
        <translation>Definición fija:</translation>
    </message>
</context>
<context>
    <name>VERDImagePropDialog</name>
    <message>
        <source>Select SVG file</source>
        <translation>Elegir un fichero SVG</translation>
    </message>
    <message>
        <source>Select image file</source>
        <translation>Elegir un fichero de imagen</translation>
    </message>
    <message>
        <source>Images (*.png *.jpg *.jpeg *.gif *.xpm *.bmp *.pbm *.ppm *.tiff *.svg)</source>
        <translation>Imágenes (*.png *.jpg *.jpeg *.gif *.xpm *.bmp *.pbm *.ppm *.tiff *.svg)</translation>
    </message>
    <message>
        <source>SVG files (*.svg *.SVG)</source>
        <translation>Ficheros SVG (*.svg *.SVG)</translation>
    </message>
</context>
<context>
    <name>VERDImagePropDialogUI</name>
    <message>
        <source>Image properties</source>
        <translation>Propiedades de la imagen</translation>
    </message>
    <message>
        <source>Source</source>
        <translation>Origen</translation>
    </message>
    <message>
        <source>Format</source>
        <translation>Formato</translation>
    </message>
    <message>
        <source>Image format:</source>
        <translation>Formato de la imagen:</translation>
    </message>
    <message>
        <source>Native/Binary</source>
        <translation>Nativo (binario)</translation>
    </message>
    <message>
        <source>Base64 encoded</source>
        <translation>Codificado en Base64</translation>
    </message>
    <message>
        <source>SVG format</source>
        <translation>SVG</translation>
    </message>
    <message>
        <source>Pin to right</source>
        <translation>Anclar a la derecha</translation>
    </message>
    <message>
        <source>Horizontal alignment:</source>
        <translation>Alineación horizontal:</translation>
    </message>
    <message>
        <source>Left</source>
        <translation>Izquierda</translation>
    </message>
    <message>
        <source>Center</source>
        <translation>Centro</translation>
    </message>
    <message>
        <source>Right</source>
        <translation>Derecha</translation>
    </message>
    <message>
        <source>HTML width:</source>
        <translation>Ancho en HTML:</translation>
    </message>
    <message>
        <source>Vertical alignment:</source>
        <translation>Alineación vertical:</translation>
    </message>
    <message>
        <source>Top</source>
        <translation>Arriba</translation>
    </message>
    <message>
        <source>Bottom</source>
        <translation>Abajo</translation>
    </message>
    <message>
        <source>HTML height:</source>
        <translation>Alto en HTML:</translation>
    </message>
    <message>
        <source>Scale</source>
        <translation>Escala</translation>
    </message>
    <message>
        <source>Aspect ratio</source>
        <translation>Proporciones</translation>
    </message>
    <message>
        <source>Keep aspect ratio</source>
        <translation>Mantenerlas</translation>
    </message>
    <message>
        <source>Keep aspect ratio by expanding</source>
        <translation>Mantenerlas, ampliando</translation>
    </message>
    <message>
        <source>Ignore aspect ratio</source>
        <translation>No mantenerlas</translation>
    </message>
    <message>
        <source>Transformation</source>
        <translation>Suavizado</translation>
    </message>
    <message>
        <source>Off (fast)</source>
        <translation>Sin suavizar (rápido)</translation>
    </message>
    <message>
        <source>Smooth transformation (slow)</source>
        <translation>Suavizar (lento)</translation>
    </message>
    <message>
        <source>Preview</source>
        <translation>Vista previa</translation>
    </message>
    <message>
        <source>IMAGE</source>
        <translation>IMAGEN</translation>
    </message>
</context>
<context>
    <name>VERDItemSourcePanel</name>
    <message>
        <source>Item source</source>
        <translation>Origen del elemento</translation>
    </message>
    <message>
        <source>Item source type:</source>
        <translation>Tipo de origen:</translation>
    </message>
    <message>
        <source>Expression:</source>
        <translation>Expresión:</translation>
    </message>
    <message>
        <source>Error</source>
        <translation>Error</translation>
    </message>
    <message>
        <source>Cannot read %1.</source>
        <translation>No se puede leer %1.</translation>
    </message>
</context>
<context>
    <name>VERDItemSourceSelector</name>
    <message>
        <source>Form</source>
        <translation>Formulario</translation>
    </message>
    <message>
        <source>Source Type:</source>
        <translation>Tipo de origen:</translation>
    </message>
    <message>
        <source>Data Type:</source>
        <translation>Tipo de dato:</translation>
    </message>
    <message>
        <source>Location:</source>
        <translation>Ubicación:</translation>
    </message>
</context>
<context>
    <name>VERDItemSourceTypeCombo</name>
    <message>
        <source>Static</source>
        <translation>Fijo</translation>
    </message>
    <message>
        <source>Data source</source>
        <translation>Origen de datos</translation>
    </message>
    <message>
        <source>File</source>
        <translation>Fichero</translation>
    </message>
    <message>
        <source>File name from data source</source>
        <translation>Fichero indicado por el origen de datos</translation>
    </message>
    <message>
        <source>Parameter</source>
        <translation>Parámetro</translation>
    </message>
    <message>
        <source>URL</source>
        <translation>URL</translation>
    </message>
    <message>
        <source>URL from data source</source>
        <translation>URL indicada por el origen de datos</translation>
    </message>
    <message>
        <source>Internal document</source>
        <translation>Documento interno</translation>
    </message>
    <message>
        <source>Variable</source>
        <translation>Variable</translation>
    </message>
    <message>
        <source>System variable</source>
        <translation>Variable del sistema</translation>
    </message>
    <message>
        <source>Script expression</source>
        <translation>Expresión de script</translation>
    </message>
    <message>
        <source>Template</source>
        <translation>Plantilla</translation>
    </message>
    <message>
        <source>File name</source>
        <translation>Nombre del fichero</translation>
    </message>
    <message>
        <source>Data source column</source>
        <translation>Columna del origen de datos</translation>
    </message>
    <message>
        <source>Parameter ID</source>
        <translation>ID del parámetro</translation>
    </message>
    <message>
        <source>Source URL</source>
        <translation>URL de origen</translation>
    </message>
    <message>
        <source>Internal content ID:</source>
        <translation>ID del contenido interno:</translation>
    </message>
    <message>
        <source>Variable ID</source>
        <translation>ID de la variable</translation>
    </message>
    <message>
        <source>System Var.ID</source>
        <translation>ID de la variable del sistema</translation>
    </message>
    <message>
        <source>Template expression</source>
        <translation>Expresión de plantilla</translation>
    </message>
</context>
<context>
    <name>VERDLabelOptWidgetUI</name>
    <message>
        <source>Form</source>
        <translation>Formulario</translation>
    </message>
    <message>
        <source>Description / title:</source>
        <translation>Descripción o título:</translation>
    </message>
    <message>
        <source>Template arg() string:</source>
        <translation>Plantilla de arg():</translation>
    </message>
    <message>
        <source>Background mode:</source>
        <translation>Modo de fondo:</translation>
    </message>
    <message>
        <source>Transparent</source>
        <translation>Transparente</translation>
    </message>
    <message>
        <source>Filled background</source>
        <translation>Con relleno</translation>
    </message>
    <message>
        <source>Background color:</source>
        <translation>Color de fondo:</translation>
    </message>
    <message>
        <source>Word wrapping</source>
        <translation>Ajuste de línea</translation>
    </message>
    <message>
        <source>Background only in Designer</source>
        <translation>Fondo solo en el diseñador</translation>
    </message>
    <message>
        <source>Automatic height</source>
        <translation>Altura automática</translation>
    </message>
    <message>
        <source>Pin to left</source>
        <translation>Anclar a la izquierda</translation>
    </message>
    <message>
        <source>Hide repeated values</source>
        <translation>Ocultar valores repetidos</translation>
    </message>
    <message>
        <source>Pin to right</source>
        <translation>Anclar a la derecha</translation>
    </message>
</context>
<context>
    <name>VERDLabelPropDialog</name>
    <message>
        <source>Label</source>
        <translation>Etiqueta</translation>
    </message>
</context>
<context>
    <name>VERDLabelPropDialogUI</name>
    <message>
        <source>Label properties</source>
        <translation>Propiedades de la etiqueta</translation>
    </message>
    <message>
        <source>Label</source>
        <translation>Etiqueta</translation>
    </message>
    <message>
        <source>General</source>
        <translation>General</translation>
    </message>
    <message>
        <source>Text</source>
        <translation>Texto</translation>
    </message>
</context>
<context>
    <name>VERDLanguage</name>
    <message>
        <source>Default</source>
        <translation>Por defecto</translation>
    </message>
    <message>
        <source>Abkhazian</source>
        <translation>Abjasio</translation>
    </message>
    <message>
        <source>Afar</source>
        <translation>Afar</translation>
    </message>
    <message>
        <source>Afrikaans</source>
        <translation>Afrikáans</translation>
    </message>
    <message>
        <source>Akan</source>
        <translation>Akan</translation>
    </message>
    <message>
        <source>Albanian</source>
        <translation>Albanés</translation>
    </message>
    <message>
        <source>Amharic</source>
        <translation>Amárico</translation>
    </message>
    <message>
        <source>Arabic</source>
        <translation>Árabe</translation>
    </message>
    <message>
        <source>Aragonese</source>
        <translation>Aragonés</translation>
    </message>
    <message>
        <source>Armenian</source>
        <translation>Armenio</translation>
    </message>
    <message>
        <source>Assamese</source>
        <translation>Asamés</translation>
    </message>
    <message>
        <source>Avaric</source>
        <translation>Avar</translation>
    </message>
    <message>
        <source>Avestan</source>
        <translation>Avéstico</translation>
    </message>
    <message>
        <source>Aymara</source>
        <translation>Aimara</translation>
    </message>
    <message>
        <source>Azerbaijani</source>
        <translation>Azerí</translation>
    </message>
    <message>
        <source>Bambara</source>
        <translation>Bambara</translation>
    </message>
    <message>
        <source>Bashkir</source>
        <translation>Baskir</translation>
    </message>
    <message>
        <source>Basque</source>
        <translation>Euskera</translation>
    </message>
    <message>
        <source>Belarusian</source>
        <translation>Bielorruso</translation>
    </message>
    <message>
        <source>Bengali</source>
        <translation>Bengalí</translation>
    </message>
    <message>
        <source>Bihari</source>
        <translation>Biharí</translation>
    </message>
    <message>
        <source>Bislama</source>
        <translation>Bislama</translation>
    </message>
    <message>
        <source>Bosnian</source>
        <translation>Bosnio</translation>
    </message>
    <message>
        <source>Breton</source>
        <translation>Bretón</translation>
    </message>
    <message>
        <source>Bulgarian</source>
        <translation>Búlgaro</translation>
    </message>
    <message>
        <source>Burmese</source>
        <translation>Birmano</translation>
    </message>
    <message>
        <source>Catalan, Valencian</source>
        <translation>Catalán, valenciano</translation>
    </message>
    <message>
        <source>Central Khmer</source>
        <translation>Jemer</translation>
    </message>
    <message>
        <source>Chamorro</source>
        <translation>Chamorro</translation>
    </message>
    <message>
        <source>Chechen</source>
        <translation>Checheno</translation>
    </message>
    <message>
        <source>Chichewa, Chewa, Nyanja</source>
        <translation>Chichewa</translation>
    </message>
    <message>
        <source>Chinese</source>
        <translation>Chino</translation>
    </message>
    <message>
        <source>Chuvash</source>
        <translation>Chuvasio</translation>
    </message>
    <message>
        <source>Cornish</source>
        <translation>Córnico</translation>
    </message>
    <message>
        <source>Corsican</source>
        <translation>Corso</translation>
    </message>
    <message>
        <source>Cree</source>
        <translation>Cree</translation>
    </message>
    <message>
        <source>Croatian</source>
        <translation>Croata</translation>
    </message>
    <message>
        <source>Czech</source>
        <translation>Checo</translation>
    </message>
    <message>
        <source>Danish</source>
        <translation>Danés</translation>
    </message>
    <message>
        <source>Divehi, Dhivehi, Maldivian</source>
        <translation>Maldivo</translation>
    </message>
    <message>
        <source>Dutch, Flemish</source>
        <translation>Neerlandés, flamenco</translation>
    </message>
    <message>
        <source>Dzongkha</source>
        <translation>Dzongkha</translation>
    </message>
    <message>
        <source>English</source>
        <translation>Inglés</translation>
    </message>
    <message>
        <source>Esperanto</source>
        <translation>Esperanto</translation>
    </message>
    <message>
        <source>Estonian</source>
        <translation>Estonio</translation>
    </message>
    <message>
        <source>Ewe</source>
        <translation>Ewe</translation>
    </message>
    <message>
        <source>Faroese</source>
        <translation>Feroés</translation>
    </message>
    <message>
        <source>Fijian</source>
        <translation>Fiyiano</translation>
    </message>
    <message>
        <source>Finnish</source>
        <translation>Finés</translation>
    </message>
    <message>
        <source>French</source>
        <translation>Francés</translation>
    </message>
    <message>
        <source>Fulah</source>
        <translation>Fula</translation>
    </message>
    <message>
        <source>Gaelic, Scottish Gaelic</source>
        <translation>Gaélico escocés</translation>
    </message>
    <message>
        <source>Galician</source>
        <translation>Gallego</translation>
    </message>
    <message>
        <source>Ganda</source>
        <translation>Ganda</translation>
    </message>
    <message>
        <source>Georgian</source>
        <translation>Georgiano</translation>
    </message>
    <message>
        <source>German</source>
        <translation>Alemán</translation>
    </message>
    <message>
        <source>Guaraní</source>
        <translation>Guaraní</translation>
    </message>
    <message>
        <source>Gujarati</source>
        <translation>Guyaratí</translation>
    </message>
    <message>
        <source>Haitian, Haitian Creole</source>
        <translation>Haitiano, criollo haitiano</translation>
    </message>
    <message>
        <source>Hausa</source>
        <translation>Hausa</translation>
    </message>
    <message>
        <source>Hebrew</source>
        <translation>Hebreo</translation>
    </message>
    <message>
        <source>Hindi</source>
        <translation>Hindi</translation>
    </message>
    <message>
        <source>Hiri Motu</source>
        <translation>Hiri Motu</translation>
    </message>
    <message>
        <source>Hungarian</source>
        <translation>Húngaro</translation>
    </message>
    <message>
        <source>Icelandic</source>
        <translation>Islandés</translation>
    </message>
    <message>
        <source>Ido</source>
        <translation>Ido</translation>
    </message>
    <message>
        <source>Igbo</source>
        <translation>Igbo</translation>
    </message>
    <message>
        <source>Indonesian</source>
        <translation>Indonesio</translation>
    </message>
    <message>
        <source>Interlingua (IALA)</source>
        <translation>Interlingua (IALA)</translation>
    </message>
    <message>
        <source>Interlingue, Occidental</source>
        <translation>Interlingue</translation>
    </message>
    <message>
        <source>Inuktitut</source>
        <translation>Inuktitut</translation>
    </message>
    <message>
        <source>Inupiaq</source>
        <translation>Inupiak</translation>
    </message>
    <message>
        <source>Irish</source>
        <translation>Irlandés</translation>
    </message>
    <message>
        <source>Italian</source>
        <translation>Italiano</translation>
    </message>
    <message>
        <source>Japanese</source>
        <translation>Japonés</translation>
    </message>
    <message>
        <source>Javanese</source>
        <translation>Javanés</translation>
    </message>
    <message>
        <source>Kalaallisut, Greenlandic</source>
        <translation>Groenlandés</translation>
    </message>
    <message>
        <source>Kannada</source>
        <translation>Canarés</translation>
    </message>
    <message>
        <source>Kanuri</source>
        <translation>Kanuri</translation>
    </message>
    <message>
        <source>Kashmiri</source>
        <translation>Cachemir</translation>
    </message>
    <message>
        <source>Kazakh</source>
        <translation>Kazajo</translation>
    </message>
    <message>
        <source>Kikuyu, Gikuyu</source>
        <translation>Kikuyu</translation>
    </message>
    <message>
        <source>Kinyarwanda</source>
        <translation>Kinyarwanda</translation>
    </message>
    <message>
        <source>Kirghiz, Kyrgyz</source>
        <translation>Kirguís</translation>
    </message>
    <message>
        <source>Komi</source>
        <translation>Komi</translation>
    </message>
    <message>
        <source>Kongo</source>
        <translation>Kongo</translation>
    </message>
    <message>
        <source>Korean</source>
        <translation>Coreano</translation>
    </message>
    <message>
        <source>Kurdish</source>
        <translation>Kurdo</translation>
    </message>
    <message>
        <source>Kwanyama, Kuanyama</source>
        <translation>Kuanyama</translation>
    </message>
    <message>
        <source>Lao</source>
        <translation>Laosiano</translation>
    </message>
    <message>
        <source>Latin</source>
        <translation>Latín</translation>
    </message>
    <message>
        <source>Latvian</source>
        <translation>Letón</translation>
    </message>
    <message>
        <source>Limburgish, Limburgan, Limburger</source>
        <translation>Limburgués</translation>
    </message>
    <message>
        <source>Lingala</source>
        <translation>Lingala</translation>
    </message>
    <message>
        <source>Lithuanian</source>
        <translation>Lituano</translation>
    </message>
    <message>
        <source>Luba-Katanga</source>
        <translation>Luba-Katanga</translation>
    </message>
    <message>
        <source>Luxembourgish, Letzeburgesch</source>
        <translation>Luxemburgués</translation>
    </message>
    <message>
        <source>Macedonian</source>
        <translation>Macedonio</translation>
    </message>
    <message>
        <source>Malagasy</source>
        <translation>Malgache</translation>
    </message>
    <message>
        <source>Malay</source>
        <translation>Malayo</translation>
    </message>
    <message>
        <source>Malayalam</source>
        <translation>Malayalam</translation>
    </message>
    <message>
        <source>Maltese</source>
        <translation>Maltés</translation>
    </message>
    <message>
        <source>Manx</source>
        <translation>Manés</translation>
    </message>
    <message>
        <source>Māori</source>
        <translation>Maorí</translation>
    </message>
    <message>
        <source>Marathi</source>
        <translation>Maratí</translation>
    </message>
    <message>
        <source>Marshallese</source>
        <translation>Marshalés</translation>
    </message>
    <message>
        <source>Modern Greek</source>
        <translation>Griego moderno</translation>
    </message>
    <message>
        <source>Modern Hebrew</source>
        <translation>Hebreo moderno</translation>
    </message>
    <message>
        <source>Mongolian</source>
        <translation>Mongol</translation>
    </message>
    <message>
        <source>Nauru</source>
        <translation>Nauruano</translation>
    </message>
    <message>
        <source>Navajo, Navaho</source>
        <translation>Navajo</translation>
    </message>
    <message>
        <source>Ndonga</source>
        <translation>Ndonga</translation>
    </message>
    <message>
        <source>Nepali</source>
        <translation>Nepalí</translation>
    </message>
    <message>
        <source>North Ndebele</source>
        <translation>Ndebele del norte</translation>
    </message>
    <message>
        <source>Northern Sami</source>
        <translation>Sami del norte</translation>
    </message>
    <message>
        <source>Norwegian</source>
        <translation>Noruego</translation>
    </message>
    <message>
        <source>Norwegian Bokmål</source>
        <translation>Noruego bokmål</translation>
    </message>
    <message>
        <source>Norwegian Nynorsk</source>
        <translation>Noruego nynorsk</translation>
    </message>
    <message>
        <source>Occitan (after 1500)</source>
        <translation>Occitano (desde 1500)</translation>
    </message>
    <message>
        <source>Ojibwa</source>
        <translation>Ojibwa</translation>
    </message>
    <message>
        <source>Oriya</source>
        <translation>Oriya</translation>
    </message>
    <message>
        <source>Oromo</source>
        <translation>Oromo</translation>
    </message>
    <message>
        <source>Ossetian, Ossetic</source>
        <translation>Osetio</translation>
    </message>
    <message>
        <source>Pāli</source>
        <translation>Pali</translation>
    </message>
    <message>
        <source>Panjabi, Punjabi</source>
        <translation>Panyabí</translation>
    </message>
    <message>
        <source>Pashto, Pushto</source>
        <translation>Pastún</translation>
    </message>
    <message>
        <source>Persian</source>
        <translation>Persa</translation>
    </message>
    <message>
        <source>Polish</source>
        <translation>Polaco</translation>
    </message>
    <message>
        <source>Portuguese</source>
        <translation>Portugués</translation>
    </message>
    <message>
        <source>Quechua</source>
        <translation>Quechua</translation>
    </message>
    <message>
        <source>Romanian, Moldavian, Moldovan</source>
        <translation>Rumano, moldavo</translation>
    </message>
    <message>
        <source>Romansh</source>
        <translation>Romanche</translation>
    </message>
    <message>
        <source>Rundi</source>
        <translation>Kirundi</translation>
    </message>
    <message>
        <source>Russian</source>
        <translation>Ruso</translation>
    </message>
    <message>
        <source>Samoan</source>
        <translation>Samoano</translation>
    </message>
    <message>
        <source>Sango</source>
        <translation>Sango</translation>
    </message>
    <message>
        <source>Sanskrit</source>
        <translation>Sánscrito</translation>
    </message>
    <message>
        <source>Sardinian</source>
        <translation>Sardo</translation>
    </message>
    <message>
        <source>Serbian</source>
        <translation>Serbio</translation>
    </message>
    <message>
        <source>Shona</source>
        <translation>Shona</translation>
    </message>
    <message>
        <source>Sichuan Yi, Nuosu</source>
        <translation>Yi de Sichuan</translation>
    </message>
    <message>
        <source>Sindhi</source>
        <translation>Sindhi</translation>
    </message>
    <message>
        <source>Sinhala, Sinhalese</source>
        <translation>Cingalés</translation>
    </message>
    <message>
        <source>Slavic, Old Slavonic</source>
        <translation>Eslavo antiguo</translation>
    </message>
    <message>
        <source>Slovak</source>
        <translation>Eslovaco</translation>
    </message>
    <message>
        <source>Slovene</source>
        <translation>Esloveno</translation>
    </message>
    <message>
        <source>Somali</source>
        <translation>Somalí</translation>
    </message>
    <message>
        <source>South Ndebele</source>
        <translation>Ndebele del sur</translation>
    </message>
    <message>
        <source>Southern Sotho</source>
        <translation>Sesoto</translation>
    </message>
    <message>
        <source>Spanish, Castilian</source>
        <translation>Español, castellano</translation>
    </message>
    <message>
        <source>Sundanese</source>
        <translation>Sundanés</translation>
    </message>
    <message>
        <source>Swahili</source>
        <translation>Suajili</translation>
    </message>
    <message>
        <source>Swati</source>
        <translation>Suazi</translation>
    </message>
    <message>
        <source>Swedish</source>
        <translation>Sueco</translation>
    </message>
    <message>
        <source>Tagalog</source>
        <translation>Tagalo</translation>
    </message>
    <message>
        <source>Tahitian</source>
        <translation>Tahitiano</translation>
    </message>
    <message>
        <source>Tajik</source>
        <translation>Tayiko</translation>
    </message>
    <message>
        <source>Tamil</source>
        <translation>Tamil</translation>
    </message>
    <message>
        <source>Tatar</source>
        <translation>Tártaro</translation>
    </message>
    <message>
        <source>Telugu</source>
        <translation>Telugu</translation>
    </message>
    <message>
        <source>Thai</source>
        <translation>Tailandés</translation>
    </message>
    <message>
        <source>Tibetan</source>
        <translation>Tibetano</translation>
    </message>
    <message>
        <source>Tigrinya</source>
        <translation>Tigriña</translation>
    </message>
    <message>
        <source>Tonga (Tonga Islands)</source>
        <translation>Tongano</translation>
    </message>
    <message>
        <source>Tsonga</source>
        <translation>Tsonga</translation>
    </message>
    <message>
        <source>Tswana</source>
        <translation>Setsuana</translation>
    </message>
    <message>
        <source>Turkish</source>
        <translation>Turco</translation>
    </message>
    <message>
        <source>Turkmen</source>
        <translation>Turcomano</translation>
    </message>
    <message>
        <source>Twi</source>
        <translation>Twi</translation>
    </message>
    <message>
        <source>Uighur, Uyghur</source>
        <translation>Uigur</translation>
    </message>
    <message>
        <source>Ukrainian</source>
        <translation>Ucraniano</translation>
    </message>
    <message>
        <source>Urdu</source>
        <translation>Urdu</translation>
    </message>
    <message>
        <source>Uzbek</source>
        <translation>Uzbeco</translation>
    </message>
    <message>
        <source>Venda</source>
        <translation>Venda</translation>
    </message>
    <message>
        <source>Vietnamese</source>
        <translation>Vietnamita</translation>
    </message>
    <message>
        <source>Volapük</source>
        <translation>Volapük</translation>
    </message>
    <message>
        <source>Walloon</source>
        <translation>Valón</translation>
    </message>
    <message>
        <source>Welsh</source>
        <translation>Galés</translation>
    </message>
    <message>
        <source>Western Frisian</source>
        <translation>Frisón occidental</translation>
    </message>
    <message>
        <source>Wolof</source>
        <translation>Wolof</translation>
    </message>
    <message>
        <source>Xhosa</source>
        <translation>Xhosa</translation>
    </message>
    <message>
        <source>Yiddish</source>
        <translation>Yidis</translation>
    </message>
    <message>
        <source>Yoruba</source>
        <translation>Yoruba</translation>
    </message>
    <message>
        <source>Zhuang, Chuang</source>
        <translation>Zhuang</translation>
    </message>
    <message>
        <source>Zulu</source>
        <translation>Zulú</translation>
    </message>
</context>
<context>
    <name>VERDLineStyleCombo</name>
    <message>
        <source>No pen</source>
        <translation>Sin línea</translation>
    </message>
    <message>
        <source>Solid</source>
        <translation>Sólido</translation>
    </message>
    <message>
        <source>Dash</source>
        <translation>Rayas</translation>
    </message>
    <message>
        <source>Dot</source>
        <translation>Puntos</translation>
    </message>
    <message>
        <source>Dash dot</source>
        <translation>Raya y punto</translation>
    </message>
    <message>
        <source>Dash dot dot</source>
        <translation>Raya y dos puntos</translation>
    </message>
    <message>
        <source>Custom dash</source>
        <translation>Rayas a medida</translation>
    </message>
</context>
<context>
    <name>VERDLineStyleEditor</name>
    <message>
        <source>Enabled</source>
        <translation>Activo</translation>
    </message>
    <message>
        <source> mm</source>
        <translation> mm</translation>
    </message>
</context>
<context>
    <name>VERDPrintWhenPanelUI</name>
    <message>
        <source>Identify</source>
        <translation>Identificación</translation>
    </message>
    <message>
        <source>Item ID:</source>
        <translation>ID del elemento:</translation>
    </message>
    <message>
        <source>Zone ID:</source>
        <translation>ID de zona:</translation>
    </message>
    <message>
        <source>Function ID:</source>
        <translation>ID de función:</translation>
    </message>
    <message>
        <source>Print when</source>
        <translation>Imprimir si</translation>
    </message>
    <message>
        <source>Print when expression:</source>
        <translation>Condición para imprimir:</translation>
    </message>
    <message>
        <source>Print only when expression is true</source>
        <translation>Solo se imprime cuando la expresión es verdadera</translation>
    </message>
    <message>
        <source>HTML</source>
        <translation>HTML</translation>
    </message>
    <message>
        <source>HTML Options:</source>
        <translation>Opciones de HTML:</translation>
    </message>
    <message>
        <source>Dynamic position</source>
        <translation>Posición dinámica</translation>
    </message>
    <message>
        <source>X pos:</source>
        <translation>Posición X:</translation>
    </message>
    <message>
        <source>Width:</source>
        <translation>Ancho:</translation>
    </message>
    <message>
        <source>Offset mode</source>
        <translation>Como desplazamiento</translation>
    </message>
    <message>
        <source>Y pos:</source>
        <translation>Posición Y:</translation>
    </message>
    <message>
        <source>Height:</source>
        <translation>Alto:</translation>
    </message>
    <message>
        <source>Dynamic style</source>
        <translation>Estilo dinámico</translation>
    </message>
    <message>
        <source>Fill color:</source>
        <translation>Color de relleno:</translation>
    </message>
    <message>
        <source>Line color:</source>
        <translation>Color de línea:</translation>
    </message>
    <message>
        <source>Line width:</source>
        <translation>Grosor de línea:</translation>
    </message>
    <message>
        <source>TOC</source>
        <translation>Índice</translation>
    </message>
    <message>
        <source>Table of contents descriptor:</source>
        <translation>Entrada en el índice:</translation>
    </message>
</context>
<context>
    <name>VERDScriptDialog</name>
    <message>
        <source>Script editor dialog</source>
        <translation>Editor de scripts</translation>
    </message>
    <message>
        <source>Scripts</source>
        <translation>Scripts</translation>
    </message>
    <message>
        <source>Add</source>
        <translation>Añadir</translation>
    </message>
    <message>
        <source>Remove</source>
        <translation>Eliminar</translation>
    </message>
    <message>
        <source>Script ID:</source>
        <translation>ID del script:</translation>
    </message>
    <message>
        <source>Expression builder...</source>
        <translation>Generador de expresiones...</translation>
    </message>
    <message>
        <source>Are you sure to remove script %1?</source>
        <translation>¿Seguro que quiere quitar el script %1?</translation>
    </message>
</context>
<context>
    <name>VERDSetZoneDialog</name>
    <message>
        <source>Zone set dialog</source>
        <translation>Asignar zona</translation>
    </message>
    <message>
        <source>Zone set</source>
        <translation>Zona</translation>
    </message>
    <message>
        <source>Zone ID:</source>
        <translation>ID de zona:</translation>
    </message>
</context>
<context>
    <name>VERDShapePropDialogUI</name>
    <message>
        <source>Shape properties</source>
        <translation>Propiedades de la forma</translation>
    </message>
    <message>
        <source>Alignment</source>
        <translation>Alineación</translation>
    </message>
    <message>
        <source>Automatic height</source>
        <translation>Altura automática</translation>
    </message>
    <message>
        <source>Pin to right</source>
        <translation>Anclar a la derecha</translation>
    </message>
    <message>
        <source>Adjust height to section</source>
        <translation>Ajustar la altura a la sección</translation>
    </message>
    <message>
        <source>Adjust height to zone</source>
        <translation>Ajustar la altura a la zona</translation>
    </message>
    <message>
        <source>Adjust height to page footer</source>
        <translation>Ajustar la altura al pie de página</translation>
    </message>
    <message>
        <source>Rounded corners</source>
        <translation>Esquinas redondeadas</translation>
    </message>
    <message>
        <source>X Round value</source>
        <translation>Redondeo horizontal</translation>
    </message>
    <message>
        <source>Y Round value</source>
        <translation>Redondeo vertical</translation>
    </message>
</context>
<context>
    <name>VERDSpecTextOptWidget</name>
    <message>
        <source>Form</source>
        <translation>Formulario</translation>
    </message>
    <message>
        <source>Text options</source>
        <translation>Opciones del texto</translation>
    </message>
    <message>
        <source>Vertical alignment</source>
        <translation>Alineación vertical</translation>
    </message>
    <message>
        <source>Top</source>
        <translation>Arriba</translation>
    </message>
    <message>
        <source>Center</source>
        <translation>Centro</translation>
    </message>
    <message>
        <source>Bottom</source>
        <translation>Abajo</translation>
    </message>
    <message>
        <source>Character length</source>
        <translation>Número de caracteres</translation>
    </message>
    <message>
        <source>Auto</source>
        <translation>Auto</translation>
    </message>
    <message>
        <source>Rotation angle</source>
        <translation>Ángulo de giro</translation>
    </message>
    <message>
        <source>Fill character</source>
        <translation>Carácter de relleno</translation>
    </message>
    <message>
        <source>Letter options</source>
        <translation>Opciones de las letras</translation>
    </message>
    <message>
        <source>Capitalization</source>
        <translation>Mayúsculas</translation>
    </message>
    <message>
        <source>Mixed case</source>
        <translation>Como se escribe</translation>
    </message>
    <message>
        <source>All uppercase</source>
        <translation>Todo en mayúsculas</translation>
    </message>
    <message>
        <source>All lowercase</source>
        <translation>Todo en minúsculas</translation>
    </message>
    <message>
        <source>Small caps</source>
        <translation>Versalitas</translation>
    </message>
    <message>
        <source>Capitalize</source>
        <translation>Iniciales en mayúscula</translation>
    </message>
    <message>
        <source>Letter spacing</source>
        <translation>Espacio entre letras</translation>
    </message>
    <message>
        <source>px</source>
        <translation> px</translation>
    </message>
</context>
<context>
    <name>VERDTableItemDialog</name>
    <message>
        <source>Table settings</source>
        <translation>Propiedades de la tabla</translation>
    </message>
    <message>
        <source>Table Options</source>
        <translation>Opciones de la tabla</translation>
    </message>
    <message>
        <source>Item model ID:</source>
        <translation>ID del modelo:</translation>
    </message>
    <message>
        <source>Table view ID:</source>
        <translation>ID de la vista:</translation>
    </message>
    <message>
        <source>Cell spacing:</source>
        <translation>Espacio entre celdas:</translation>
    </message>
    <message>
        <source>Visibility and Align</source>
        <translation>Visibilidad y alineación</translation>
    </message>
    <message>
        <source>Show horizontal header</source>
        <translation>Mostrar la cabecera horizontal</translation>
    </message>
    <message>
        <source>Pin to left</source>
        <translation>Anclar a la izquierda</translation>
    </message>
    <message>
        <source>Show vertical header</source>
        <translation>Mostrar la cabecera vertical</translation>
    </message>
    <message>
        <source>Pin to right</source>
        <translation>Anclar a la derecha</translation>
    </message>
    <message>
        <source>Show cell borders</source>
        <translation>Mostrar los bordes de las celdas</translation>
    </message>
    <message>
        <source>Force aspect ratio</source>
        <translation>Forzar las proporciones</translation>
    </message>
    <message>
        <source>Elided text mode</source>
        <translation>Abreviar los textos largos</translation>
    </message>
    <message>
        <source>Hidden rows:</source>
        <translation>Filas ocultas:</translation>
    </message>
    <message>
        <source>Hidden columns:</source>
        <translation>Columnas ocultas:</translation>
    </message>
</context>
<context>
    <name>VERDTextPropDialog</name>
    <message>
        <source>Select html file</source>
        <translation>Elegir un fichero HTML</translation>
    </message>
    <message>
        <source>Text files (*.html *.txt *.xml *.csv)</source>
        <translation>Ficheros de texto (*.html *.txt *.xml *.csv)</translation>
    </message>
</context>
<context>
    <name>VERDTextPropDialogUI</name>
    <message>
        <source>Text properties</source>
        <translation>Propiedades del texto</translation>
    </message>
    <message>
        <source>Text source</source>
        <translation>Origen del texto</translation>
    </message>
    <message>
        <source>Text</source>
        <translation>Texto</translation>
    </message>
    <message>
        <source>HTML code</source>
        <translation>Código HTML</translation>
    </message>
    <message>
        <source>Options</source>
        <translation>Opciones</translation>
    </message>
    <message>
        <source>Automatic height</source>
        <translation>Altura automática</translation>
    </message>
    <message>
        <source>Default size and margins</source>
        <translation>Tamaño y márgenes por defecto</translation>
    </message>
    <message>
        <source>Use system font settings</source>
        <translation>Usar la fuente del sistema</translation>
    </message>
    <message>
        <source>Markdown conversion</source>
        <translation>Convertir de Markdown</translation>
    </message>
    <message>
        <source>Break to page</source>
        <translation>Partir entre páginas</translation>
    </message>
    <message>
        <source>Adjust size in designer</source>
        <translation>Ajustar el tamaño en el diseñador</translation>
    </message>
    <message>
        <source>Plain text</source>
        <translation>Texto sin formato</translation>
    </message>
    <message>
        <source>Template mode</source>
        <translation>Modo plantilla</translation>
    </message>
    <message>
        <source>Size correction</source>
        <translation>Corregir el tamaño</translation>
    </message>
    <message>
        <source>Pin to right</source>
        <translation>Anclar a la derecha</translation>
    </message>
</context>
</TS>
