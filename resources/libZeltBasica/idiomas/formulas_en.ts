<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>VCCalculador</name>
    <message>
        <source>Indica si el texto pertenece a un juego de caracteres Alfa</source>
        <translation>Whether the text belongs to an Alfa character set</translation>
    </message>
    <message>
        <source>Código de un carácter en Alfa 40</source>
        <translation>Code of a character in Alfa 40</translation>
    </message>
    <message>
        <source>Código de un carácter en Alfa 64</source>
        <translation>Code of a character in Alfa 64</translation>
    </message>
    <message>
        <source>Código de un carácter en Alfa 128</source>
        <translation>Code of a character in Alfa 128</translation>
    </message>
    <message>
        <source>Código de un carácter en Alfa 256</source>
        <translation>Code of a character in Alfa 256</translation>
    </message>
    <message>
        <source>Carácter de un código Alfa 40</source>
        <translation>Character of an Alfa 40 code</translation>
    </message>
    <message>
        <source>Carácter de un código Alfa 64</source>
        <translation>Character of an Alfa 64 code</translation>
    </message>
    <message>
        <source>Carácter de un código Alfa 128</source>
        <translation>Character of an Alfa 128 code</translation>
    </message>
    <message>
        <source>Carácter de un código Alfa 256</source>
        <translation>Character of an Alfa 256 code</translation>
    </message>
    <message>
        <source>Ajusta un texto a Alfa 40</source>
        <translation>Fits a text to Alfa 40</translation>
    </message>
    <message>
        <source>Ajusta un texto a Alfa 64</source>
        <translation>Fits a text to Alfa 64</translation>
    </message>
    <message>
        <source>Ajusta un texto a Alfa 128</source>
        <translation>Fits a text to Alfa 128</translation>
    </message>
    <message>
        <source>Ajusta un texto a Alfa 256</source>
        <translation>Fits a text to Alfa 256</translation>
    </message>
    <message>
        <source>Devuelve el texto sin etiquetas HTML</source>
        <translation>The text without HTML tags</translation>
    </message>
    <message>
        <source>Convierte un texto en HTML</source>
        <translation>Converts a text to HTML</translation>
    </message>
    <message>
        <source>Código Unicode del primer carácter</source>
        <translation>Unicode code of the first character</translation>
    </message>
    <message>
        <source>Carácter de un código Unicode</source>
        <translation>Character of a Unicode code</translation>
    </message>
    <message>
        <source>Codifica un texto en Base64</source>
        <translation>Encodes a text in Base64</translation>
    </message>
    <message>
        <source>Descodifica un texto en Base64</source>
        <translation>Decodes a text from Base64</translation>
    </message>
    <message>
        <source>Codifica un texto para una URL</source>
        <translation>Encodes a text for a URL</translation>
    </message>
    <message>
        <source>Descodifica un texto de una URL</source>
        <translation>Decodes a text from a URL</translation>
    </message>
    <message>
        <source>Resumen criptográfico de un texto</source>
        <translation>Cryptographic digest of a text</translation>
    </message>
    <message>
        <source>Dígito de control EAN de un código</source>
        <translation>EAN check digit of a code</translation>
    </message>
    <message>
        <source>Color de sus tres componentes</source>
        <translation>Colour made from its three components</translation>
    </message>
    <message>
        <source>Componente roja de un color</source>
        <translation>Red component of a colour</translation>
    </message>
    <message>
        <source>Componente verde de un color</source>
        <translation>Green component of a colour</translation>
    </message>
    <message>
        <source>Componente azul de un color</source>
        <translation>Blue component of a colour</translation>
    </message>
    <message>
        <source>Aclara un color</source>
        <translation>Makes a colour lighter</translation>
    </message>
    <message>
        <source>Oscurece un color</source>
        <translation>Makes a colour darker</translation>
    </message>
    <message>
        <source>Mezcla dos colores</source>
        <translation>Mixes two colours</translation>
    </message>
    <message>
        <source>Blanco o negro, el que mejor se lee sobre un color</source>
        <translation>White or black, whichever is easier to read on a colour</translation>
    </message>
    <message>
        <source>Indica si un texto nombra un color</source>
        <translation>Whether a text names a colour</translation>
    </message>
    <message>
        <source>Convierte en número</source>
        <translation>Converts to a number</translation>
    </message>
    <message>
        <source>Convierte en texto</source>
        <translation>Converts to a text</translation>
    </message>
    <message>
        <source>Convierte en fecha</source>
        <translation>Converts to a date</translation>
    </message>
    <message>
        <source>Convierte en hora</source>
        <translation>Converts to a time</translation>
    </message>
    <message>
        <source>Convierte en fecha y hora</source>
        <translation>Converts to a date and time</translation>
    </message>
    <message>
        <source>Número con decimales fijos</source>
        <translation>Number with fixed decimals</translation>
    </message>
    <message>
        <source>Número de un texto escrito en el idioma en curso</source>
        <translation>Number of a text written in the current language</translation>
    </message>
    <message>
        <source>Fecha con un formato</source>
        <translation>Date in a format</translation>
    </message>
    <message>
        <source>Hora con un formato</source>
        <translation>Time in a format</translation>
    </message>
    <message>
        <source>Fecha y hora con un formato</source>
        <translation>Date and time in a format</translation>
    </message>
    <message>
        <source>Fecha de un texto con un formato</source>
        <translation>Date of a text in a format</translation>
    </message>
    <message>
        <source>Fecha y hora de un texto con un formato</source>
        <translation>Date and time of a text in a format</translation>
    </message>
    <message>
        <source>Número entero escrito en otra base</source>
        <translation>Integer written in another base</translation>
    </message>
    <message>
        <source>Número entero leído en otra base</source>
        <translation>Integer read in another base</translation>
    </message>
    <message>
        <source>Tipo de un valor</source>
        <translation>Type of a value</translation>
    </message>
    <message>
        <source>Suma de los valores</source>
        <translation>Sum of the values</translation>
    </message>
    <message>
        <source>Producto de los valores</source>
        <translation>Product of the values</translation>
    </message>
    <message>
        <source>Media de los valores</source>
        <translation>Average of the values</translation>
    </message>
    <message>
        <source>Mediana de los valores</source>
        <translation>Median of the values</translation>
    </message>
    <message>
        <source>Mayor de los valores</source>
        <translation>Greatest of the values</translation>
    </message>
    <message>
        <source>Menor de los valores</source>
        <translation>Least of the values</translation>
    </message>
    <message>
        <source>Diferencia entre el mayor y el menor</source>
        <translation>Difference between the greatest and the least</translation>
    </message>
    <message>
        <source>Número de valores no vacíos</source>
        <translation>Number of values that are not empty</translation>
    </message>
    <message>
        <source>Varianza de los valores</source>
        <translation>Variance of the values</translation>
    </message>
    <message>
        <source>Desviación típica de los valores</source>
        <translation>Standard deviation of the values</translation>
    </message>
    <message>
        <source>Tanto por ciento de una cantidad</source>
        <translation>Percentage of an amount</translation>
    </message>
    <message>
        <source>Aumenta una cantidad en un tanto por ciento</source>
        <translation>Increases an amount by a percentage</translation>
    </message>
    <message>
        <source>Disminuye una cantidad en un tanto por ciento</source>
        <translation>Decreases an amount by a percentage</translation>
    </message>
    <message>
        <source>Tanto por ciento que una parte es del total</source>
        <translation>Percentage that a part is of the whole</translation>
    </message>
    <message>
        <source>Variación en tanto por ciento</source>
        <translation>Change as a percentage</translation>
    </message>
    <message>
        <source>Base de un total con impuesto incluido</source>
        <translation>Net amount of a total that includes a tax</translation>
    </message>
    <message>
        <source>Interés simple</source>
        <translation>Simple interest</translation>
    </message>
    <message>
        <source>Interés compuesto</source>
        <translation>Compound interest</translation>
    </message>
    <message>
        <source>Valor actual de un valor futuro</source>
        <translation>Present value of a future value</translation>
    </message>
    <message>
        <source>Cuota constante de un préstamo</source>
        <translation>Constant instalment of a loan</translation>
    </message>
    <message>
        <source>Valor actual neto de unos flujos</source>
        <translation>Net present value of a series of payments</translation>
    </message>
    <message>
        <source>Cuota de amortización lineal</source>
        <translation>Instalment of a straight-line depreciation</translation>
    </message>
    <message>
        <source>Fecha de hoy</source>
        <translation>Today&apos;s date</translation>
    </message>
    <message>
        <source>Fecha de un año, un mes y un día</source>
        <translation>Date made from a year, a month and a day</translation>
    </message>
    <message>
        <source>Año de una fecha</source>
        <translation>Year of a date</translation>
    </message>
    <message>
        <source>Mes de una fecha</source>
        <translation>Month of a date</translation>
    </message>
    <message>
        <source>Día del mes de una fecha</source>
        <translation>Day of the month of a date</translation>
    </message>
    <message>
        <source>Día de la semana</source>
        <translation>Day of the week</translation>
    </message>
    <message>
        <source>Día del año</source>
        <translation>Day of the year</translation>
    </message>
    <message>
        <source>Semana del año</source>
        <translation>Week of the year</translation>
    </message>
    <message>
        <source>Año al que pertenece la semana</source>
        <translation>Year to which the week belongs</translation>
    </message>
    <message>
        <source>Trimestre</source>
        <translation>Quarter</translation>
    </message>
    <message>
        <source>Número de días del mes</source>
        <translation>Number of days of the month</translation>
    </message>
    <message>
        <source>Indica si un año es bisiesto</source>
        <translation>Whether a year is a leap year</translation>
    </message>
    <message>
        <source>Suma días a una fecha</source>
        <translation>Adds days to a date</translation>
    </message>
    <message>
        <source>Suma meses a una fecha</source>
        <translation>Adds months to a date</translation>
    </message>
    <message>
        <source>Suma años a una fecha</source>
        <translation>Adds years to a date</translation>
    </message>
    <message>
        <source>Días entre dos fechas</source>
        <translation>Days between two dates</translation>
    </message>
    <message>
        <source>Meses completos entre dos fechas</source>
        <translation>Whole months between two dates</translation>
    </message>
    <message>
        <source>Años completos entre dos fechas</source>
        <translation>Whole years between two dates</translation>
    </message>
    <message>
        <source>Primer día del mes</source>
        <translation>First day of the month</translation>
    </message>
    <message>
        <source>Último día del mes</source>
        <translation>Last day of the month</translation>
    </message>
    <message>
        <source>Días laborables entre dos fechas</source>
        <translation>Working days between two dates</translation>
    </message>
    <message>
        <source>Suma días laborables a una fecha</source>
        <translation>Adds working days to a date</translation>
    </message>
    <message>
        <source>Lunes de la semana</source>
        <translation>Monday of the week</translation>
    </message>
    <message>
        <source>Nombre del día de la semana</source>
        <translation>Name of the day of the week</translation>
    </message>
    <message>
        <source>Nombre del mes</source>
        <translation>Name of the month</translation>
    </message>
    <message>
        <source>Hora actual</source>
        <translation>Current time</translation>
    </message>
    <message>
        <source>Hora de sus partes</source>
        <translation>Time made from its parts</translation>
    </message>
    <message>
        <source>Hora de un tiempo</source>
        <translation>Hour of a time</translation>
    </message>
    <message>
        <source>Minutos de un tiempo</source>
        <translation>Minutes of a time</translation>
    </message>
    <message>
        <source>Segundos de un tiempo</source>
        <translation>Seconds of a time</translation>
    </message>
    <message>
        <source>Suma segundos a una hora o a un tiempo</source>
        <translation>Adds seconds to a time or a date and time</translation>
    </message>
    <message>
        <source>Suma minutos a una hora o a un tiempo</source>
        <translation>Adds minutes to a time or a date and time</translation>
    </message>
    <message>
        <source>Segundos entre dos horas o dos tiempos</source>
        <translation>Seconds between two times</translation>
    </message>
    <message>
        <source>Hora como número de horas con decimales</source>
        <translation>Time as a number of hours with decimals</translation>
    </message>
    <message>
        <source>Segundos como horas, minutos y segundos</source>
        <translation>Seconds as hours, minutes and seconds</translation>
    </message>
    <message>
        <source>Fecha y hora actuales</source>
        <translation>Current date and time</translation>
    </message>
    <message>
        <source>Une una fecha y una hora</source>
        <translation>Joins a date and a time</translation>
    </message>
    <message>
        <source>Convierte un tiempo local en universal</source>
        <translation>Converts a local time to universal time</translation>
    </message>
    <message>
        <source>Convierte un tiempo universal en local</source>
        <translation>Converts a universal time to local time</translation>
    </message>
    <message>
        <source>Segundos desde 1970</source>
        <translation>Seconds since 1970</translation>
    </message>
    <message>
        <source>Tiempo de los segundos desde 1970</source>
        <translation>Time of the seconds since 1970</translation>
    </message>
    <message>
        <source>Elige entre dos valores según una condición</source>
        <translation>Chooses between two values by a condition</translation>
    </message>
    <message>
        <source>Elige un valor por su número</source>
        <translation>Chooses a value by its number</translation>
    </message>
    <message>
        <source>Resultado del primer caso igual a un valor</source>
        <translation>Result of the first case equal to a value</translation>
    </message>
    <message>
        <source>Indica si se cumplen todas las condiciones</source>
        <translation>Whether all conditions hold</translation>
    </message>
    <message>
        <source>Indica si se cumple alguna condición</source>
        <translation>Whether any condition holds</translation>
    </message>
    <message>
        <source>Indica si se cumple solo una de dos condiciones</source>
        <translation>Whether just one of two conditions holds</translation>
    </message>
    <message>
        <source>Niega una condición</source>
        <translation>Negates a condition</translation>
    </message>
    <message>
        <source>Indica si un valor está vacío</source>
        <translation>Whether a value is empty</translation>
    </message>
    <message>
        <source>Primer valor no vacío</source>
        <translation>First value that is not empty</translation>
    </message>
    <message>
        <source>Indica si un valor está entre otros dos</source>
        <translation>Whether a value lies between two others</translation>
    </message>
    <message>
        <source>Indica si un valor está en una lista</source>
        <translation>Whether a value is in a list</translation>
    </message>
    <message>
        <source>Indica si un texto es un número</source>
        <translation>Whether a text is a number</translation>
    </message>
    <message>
        <source>Valor absoluto</source>
        <translation>Absolute value</translation>
    </message>
    <message>
        <source>Signo de un número</source>
        <translation>Sign of a number</translation>
    </message>
    <message>
        <source>Parte entera</source>
        <translation>Integer part</translation>
    </message>
    <message>
        <source>Parte decimal</source>
        <translation>Decimal part</translation>
    </message>
    <message>
        <source>Redondea un número</source>
        <translation>Rounds a number</translation>
    </message>
    <message>
        <source>Redondea hacia arriba</source>
        <translation>Rounds up</translation>
    </message>
    <message>
        <source>Redondea hacia abajo</source>
        <translation>Rounds down</translation>
    </message>
    <message>
        <source>Redondea al múltiplo más próximo</source>
        <translation>Rounds to the nearest multiple</translation>
    </message>
    <message>
        <source>Cociente entero de una división</source>
        <translation>Integer quotient of a division</translation>
    </message>
    <message>
        <source>Raíz cuadrada</source>
        <translation>Square root</translation>
    </message>
    <message>
        <source>Potencia de un número</source>
        <translation>Power of a number</translation>
    </message>
    <message>
        <source>Exponencial</source>
        <translation>Exponential</translation>
    </message>
    <message>
        <source>Logaritmo neperiano</source>
        <translation>Natural logarithm</translation>
    </message>
    <message>
        <source>Logaritmo decimal</source>
        <translation>Decimal logarithm</translation>
    </message>
    <message>
        <source>Logaritmo en una base</source>
        <translation>Logarithm in a base</translation>
    </message>
    <message>
        <source>Factorial de un número</source>
        <translation>Factorial of a number</translation>
    </message>
    <message>
        <source>Número aleatorio entre 0 y 1</source>
        <translation>Random number between 0 and 1</translation>
    </message>
    <message>
        <source>Número entero aleatorio entre dos</source>
        <translation>Random integer between two</translation>
    </message>
    <message>
        <source>Número pi</source>
        <translation>The number pi</translation>
    </message>
    <message>
        <source>Seno</source>
        <translation>Sine</translation>
    </message>
    <message>
        <source>Coseno</source>
        <translation>Cosine</translation>
    </message>
    <message>
        <source>Tangente</source>
        <translation>Tangent</translation>
    </message>
    <message>
        <source>Arco seno</source>
        <translation>Arc sine</translation>
    </message>
    <message>
        <source>Arco coseno</source>
        <translation>Arc cosine</translation>
    </message>
    <message>
        <source>Arco tangente</source>
        <translation>Arc tangent</translation>
    </message>
    <message>
        <source>Ángulo de un punto</source>
        <translation>Angle of a point</translation>
    </message>
    <message>
        <source>Convierte radianes en grados</source>
        <translation>Converts radians to degrees</translation>
    </message>
    <message>
        <source>Convierte grados en radianes</source>
        <translation>Converts degrees to radians</translation>
    </message>
    <message>
        <source>Quita los acentos</source>
        <translation>Removes the accents</translation>
    </message>
    <message>
        <source>Invierte el orden de los caracteres</source>
        <translation>Reverses the order of the characters</translation>
    </message>
    <message>
        <source>Primeras palabras enteras que caben en una longitud</source>
        <translation>First whole words that fit in a length</translation>
    </message>
    <message>
        <source>Últimas palabras enteras que caben en una longitud</source>
        <translation>Last whole words that fit in a length</translation>
    </message>
    <message>
        <source>Pone en mayúscula la inicial de cada palabra</source>
        <translation>Capitalises each word</translation>
    </message>
    <message>
        <source>Número de palabras del texto</source>
        <translation>Number of words of the text</translation>
    </message>
    <message>
        <source>Palabra de un texto</source>
        <translation>Word of a text</translation>
    </message>
    <message>
        <source>Pone en mayúscula el primer carácter</source>
        <translation>Capitalises the first character</translation>
    </message>
    <message>
        <source>Iniciales de las palabras</source>
        <translation>Initials of the words</translation>
    </message>
    <message>
        <source>Dirección IP del servidor</source>
        <translation>IP address of the server</translation>
    </message>
    <message>
        <source>Dirección IP del cliente</source>
        <translation>IP address of the client</translation>
    </message>
    <message>
        <source>Nombre del equipo</source>
        <translation>Name of the computer</translation>
    </message>
    <message>
        <source>Nombre del sistema operativo</source>
        <translation>Name of the operating system</translation>
    </message>
    <message>
        <source>Código del idioma en curso</source>
        <translation>Code of the current language</translation>
    </message>
    <message>
        <source>Código del país en curso</source>
        <translation>Code of the current country</translation>
    </message>
    <message>
        <source>Identificador único nuevo</source>
        <translation>New unique identifier</translation>
    </message>
    <message>
        <source>Nombre del fichero de una senda</source>
        <translation>File name of a path</translation>
    </message>
    <message>
        <source>Nombre del fichero sin extensión</source>
        <translation>File name without its extension</translation>
    </message>
    <message>
        <source>Extensión del fichero</source>
        <translation>Extension of the file</translation>
    </message>
    <message>
        <source>Directorio de una senda</source>
        <translation>Folder of a path</translation>
    </message>
    <message>
        <source>Une un directorio y un nombre</source>
        <translation>Joins a folder and a name</translation>
    </message>
    <message>
        <source>Indica si un nombre vale para un fichero</source>
        <translation>Whether a name is a valid file name</translation>
    </message>
    <message>
        <source>Convierte un texto en un nombre de fichero válido</source>
        <translation>Converts a text to a valid file name</translation>
    </message>
    <message>
        <source>Cambia una variable local y devuelve su valor</source>
        <translation>Changes a local variable and returns its value</translation>
    </message>
    <message>
        <source>Número de elementos de una variable array</source>
        <translation>Number of elements of an array variable</translation>
    </message>
    <message>
        <source>Valor que tenía un campo al leer la ficha</source>
        <translation>Value that a field had when the record was read</translation>
    </message>
    <message>
        <source>Número de caracteres del texto</source>
        <translation>Number of characters of the text</translation>
    </message>
    <message>
        <source>Primeros caracteres del texto</source>
        <translation>First characters of the text</translation>
    </message>
    <message>
        <source>Últimos caracteres del texto</source>
        <translation>Last characters of the text</translation>
    </message>
    <message>
        <source>Parte del texto desde una posición</source>
        <translation>Part of the text from a position</translation>
    </message>
    <message>
        <source>Texto en mayúsculas</source>
        <translation>Text in upper case</translation>
    </message>
    <message>
        <source>Texto en minúsculas</source>
        <translation>Text in lower case</translation>
    </message>
    <message>
        <source>Quita los blancos de los extremos</source>
        <translation>Removes the spaces at both ends</translation>
    </message>
    <message>
        <source>Quita los blancos del principio</source>
        <translation>Removes the spaces at the beginning</translation>
    </message>
    <message>
        <source>Quita los blancos del final</source>
        <translation>Removes the spaces at the end</translation>
    </message>
    <message>
        <source>Quita los blancos repetidos y los de los extremos</source>
        <translation>Removes repeated spaces and those at both ends</translation>
    </message>
    <message>
        <source>Posición de un texto dentro de otro</source>
        <translation>Position of a text inside another</translation>
    </message>
    <message>
        <source>Última posición de un texto dentro de otro</source>
        <translation>Last position of a text inside another</translation>
    </message>
    <message>
        <source>Indica si un texto contiene a otro</source>
        <translation>Whether a text contains another</translation>
    </message>
    <message>
        <source>Indica si el texto comienza por otro</source>
        <translation>Whether the text begins with another</translation>
    </message>
    <message>
        <source>Indica si el texto termina por otro</source>
        <translation>Whether the text ends with another</translation>
    </message>
    <message>
        <source>Número de veces que aparece un texto en otro</source>
        <translation>How often a text appears in another</translation>
    </message>
    <message>
        <source>Cambia un texto por otro</source>
        <translation>Replaces one text with another</translation>
    </message>
    <message>
        <source>Inserta un texto en una posición</source>
        <translation>Inserts a text at a position</translation>
    </message>
    <message>
        <source>Quita una parte del texto</source>
        <translation>Removes a part of the text</translation>
    </message>
    <message>
        <source>Repite un texto</source>
        <translation>Repeats a text</translation>
    </message>
    <message>
        <source>Rellena por la izquierda hasta una longitud</source>
        <translation>Pads on the left up to a length</translation>
    </message>
    <message>
        <source>Rellena por la derecha hasta una longitud</source>
        <translation>Pads on the right up to a length</translation>
    </message>
    <message>
        <source>Parte de un texto dividido por un separador</source>
        <translation>Part of a text divided by a separator</translation>
    </message>
    <message>
        <source>Número de partes de un texto dividido por un separador</source>
        <translation>Number of parts of a text divided by a separator</translation>
    </message>
    <message>
        <source>Compara dos textos sin distinguir mayúsculas ni acentos</source>
        <translation>Compares two texts, ignoring case and accents</translation>
    </message>
    <message>
        <source>Deja solo los caracteres indicados</source>
        <translation>Leaves only the given characters</translation>
    </message>
    <message>
        <source>Quita los caracteres indicados</source>
        <translation>Removes the given characters</translation>
    </message>
    <message>
        <source>Indica si el texto cumple un patrón con * y ?</source>
        <translation>Whether the text fits a pattern with * and ?</translation>
    </message>
    <message>
        <source>Une varios valores como texto</source>
        <translation>Joins several values as a text</translation>
    </message>
    <message>
        <source>Une los textos no vacíos con un separador</source>
        <translation>Joins the texts that are not empty with a separator</translation>
    </message>
    <message>
        <source>Error. Fórmula recursiva</source>
        <translation>Error. Recursive formula</translation>
    </message>
    <message>
        <source>Fórmula</source>
        <translation>Formula</translation>
    </message>
    <message>
        <source>Error: Campo inexistente %1</source>
        <translation>Error: There is no field %1</translation>
    </message>
    <message>
        <source>Error: Variable inexistente %1</source>
        <translation>Error: There is no variable %1</translation>
    </message>
    <message>
        <source>Tamaño de la lista</source>
        <translation>Size of the list</translation>
    </message>
    <message>
        <source>Posición en la lista</source>
        <translation>Position in the list</translation>
    </message>
    <message>
        <source>Página actual</source>
        <translation>Current page</translation>
    </message>
    <message>
        <source>Nº total de páginas</source>
        <translation>Total number of pages</translation>
    </message>
    <message>
        <source>Nombre del usuario</source>
        <translation>Name of the user</translation>
    </message>
    <message>
        <source>Directorio caché cliente</source>
        <translation>Cache folder of the client</translation>
    </message>
    <message>
        <source>El usuario es supervisor?</source>
        <translation>Is the user a supervisor?</translation>
    </message>
    <message>
        <source>Dato de traspaso</source>
        <translation>Transfer value</translation>
    </message>
    <message>
        <source>Valor elemento de la serie</source>
        <translation>Value of the element of the series</translation>
    </message>
    <message>
        <source>Valor total de la serie</source>
        <translation>Total value of the series</translation>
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
        <source>Igual que</source>
        <translation>Equal to</translation>
    </message>
    <message>
        <source>Distinto de</source>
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
        <source>Operador Y</source>
        <translation>And operator</translation>
    </message>
    <message>
        <source>Operador O</source>
        <translation>Or operator</translation>
    </message>
    <message>
        <source>Error. Función remota %1: %2</source>
        <translation>Error. Remote function %1: %2</translation>
    </message>
    <message>
        <source>Error en script: %1
%2</source>
        <translation>Error in script: %1
%2</translation>
    </message>
    <message>
        <source>Error: Constante inexistente %1</source>
        <translation>Error: There is no constant %1</translation>
    </message>
    <message>
        <source>Error. Función inexistente %1</source>
        <translation>Error. There is no function %1</translation>
    </message>
    <message>
        <source>Error. Dll %1 inexistente</source>
        <translation>Error. There is no dll %1</translation>
    </message>
    <message>
        <source>Error: Falta cierre de paréntesis</source>
        <translation>Error: A closing parenthesis is missing</translation>
    </message>
    <message>
        <source>Error: Falta cierre de corchete</source>
        <translation>Error: A closing bracket is missing</translation>
    </message>
    <message>
        <source>Error: Falta cierre de comillas</source>
        <translation>Error: A closing quotation mark is missing</translation>
    </message>
    <message>
        <source>Error: Falta un operando</source>
        <translation>Error: An operand is missing</translation>
    </message>
    <message>
        <source>Error. Símbolo desconocido: %1</source>
        <translation>Error. Unknown symbol: %1</translation>
    </message>
    <message>
        <source>Error. Número de parámetros incorrecto: %1</source>
        <translation>Error. Wrong number of parameters: %1</translation>
    </message>
    <message>
        <source>Error. Fórmula demasiado anidada</source>
        <translation>Error. The formula is nested too deeply</translation>
    </message>
    <message>
        <source>Error. Función sin paréntesis %1</source>
        <translation>Error. Function without parentheses: %1</translation>
    </message>
    <message>
        <source>Error. Función de dll sin paréntesis</source>
        <translation>Error. Function of a dll without parentheses</translation>
    </message>
    <message>
        <source>Error. La sintaxis ha de ser dll:IDREFDLL.IDFUNCION(x)</source>
        <translation>Error. The syntax is dll:IDREFDLL.IDFUNCTION(x)</translation>
    </message>
    <message>
        <source>Textos</source>
        <translation>Text</translation>
    </message>
    <message>
        <source>Palabras</source>
        <translation>Words</translation>
    </message>
    <message>
        <source>Juegos de caracteres</source>
        <translation>Character sets</translation>
    </message>
    <message>
        <source>Codificación</source>
        <translation>Encoding</translation>
    </message>
    <message>
        <source>Números</source>
        <translation>Numbers</translation>
    </message>
    <message>
        <source>Trigonometría</source>
        <translation>Trigonometry</translation>
    </message>
    <message>
        <source>Estadística</source>
        <translation>Statistics</translation>
    </message>
    <message>
        <source>Finanzas</source>
        <translation>Finance</translation>
    </message>
    <message>
        <source>Fechas</source>
        <translation>Dates</translation>
    </message>
    <message>
        <source>Horas</source>
        <translation>Times</translation>
    </message>
    <message>
        <source>Fecha y hora</source>
        <translation>Date and time</translation>
    </message>
    <message>
        <source>Conversión</source>
        <translation>Conversion</translation>
    </message>
    <message>
        <source>Lógica</source>
        <translation>Logic</translation>
    </message>
    <message>
        <source>Colores</source>
        <translation>Colours</translation>
    </message>
    <message>
        <source>Sistema</source>
        <translation>System</translation>
    </message>
    <message>
        <source>Sendas</source>
        <translation>Paths</translation>
    </message>
    <message>
        <source>Variables y campos</source>
        <translation>Variables and fields</translation>
    </message>
</context>
<context>
    <name>VCFormula</name>
    <message>
        <source>Korlan</source>
        <translation>Korlan</translation>
    </message>
    <message>
        <source>JavaScript</source>
        <translation>JavaScript</translation>
    </message>
</context>
<context>
    <name>ParametrosFormula</name>
    <message>
        <source>agrupar</source>
        <translation>grouping</translation>
    </message>
    <message>
        <source>algoritmo</source>
        <translation>algorithm</translation>
    </message>
    <message>
        <source>antes</source>
        <translation>before</translation>
    </message>
    <message>
        <source>azul</source>
        <translation>blue</translation>
    </message>
    <message>
        <source>año</source>
        <translation>year</translation>
    </message>
    <message>
        <source>años</source>
        <translation>years</translation>
    </message>
    <message>
        <source>base</source>
        <translation>base</translation>
    </message>
    <message>
        <source>buscado</source>
        <translation>sought</translation>
    </message>
    <message>
        <source>campo</source>
        <translation>field</translation>
    </message>
    <message>
        <source>capital</source>
        <translation>principal</translation>
    </message>
    <message>
        <source>caracteres</source>
        <translation>characters</translation>
    </message>
    <message>
        <source>carácter</source>
        <translation>character</translation>
    </message>
    <message>
        <source>caso</source>
        <translation>case</translation>
    </message>
    <message>
        <source>color</source>
        <translation>colour</translation>
    </message>
    <message>
        <source>comienzo</source>
        <translation>prefix</translation>
    </message>
    <message>
        <source>condición</source>
        <translation>condition</translation>
    </message>
    <message>
        <source>coste</source>
        <translation>cost</translation>
    </message>
    <message>
        <source>código</source>
        <translation>code</translation>
    </message>
    <message>
        <source>decimales</source>
        <translation>decimals</translation>
    </message>
    <message>
        <source>desde</source>
        <translation>from</translation>
    </message>
    <message>
        <source>después</source>
        <translation>after</translation>
    </message>
    <message>
        <source>directorio</source>
        <translation>folder</translation>
    </message>
    <message>
        <source>dividendo</source>
        <translation>dividend</translation>
    </message>
    <message>
        <source>divisor</source>
        <translation>divisor</translation>
    </message>
    <message>
        <source>día</source>
        <translation>day</translation>
    </message>
    <message>
        <source>días</source>
        <translation>days</translation>
    </message>
    <message>
        <source>exponente</source>
        <translation>exponent</translation>
    </message>
    <message>
        <source>fecha</source>
        <translation>date</translation>
    </message>
    <message>
        <source>final</source>
        <translation>suffix</translation>
    </message>
    <message>
        <source>flujo</source>
        <translation>cashFlow</translation>
    </message>
    <message>
        <source>formato</source>
        <translation>format</translation>
    </message>
    <message>
        <source>grados</source>
        <translation>degrees</translation>
    </message>
    <message>
        <source>hasta</source>
        <translation>to</translation>
    </message>
    <message>
        <source>hora</source>
        <translation>time</translation>
    </message>
    <message>
        <source>html</source>
        <translation>html</translation>
    </message>
    <message>
        <source>idioma</source>
        <translation>language</translation>
    </message>
    <message>
        <source>juego</source>
        <translation>charset</translation>
    </message>
    <message>
        <source>longitud</source>
        <translation>length</translation>
    </message>
    <message>
        <source>mes</source>
        <translation>month</translation>
    </message>
    <message>
        <source>meses</source>
        <translation>months</translation>
    </message>
    <message>
        <source>minuto</source>
        <translation>minute</translation>
    </message>
    <message>
        <source>minutos</source>
        <translation>minutes</translation>
    </message>
    <message>
        <source>máximo</source>
        <translation>maximum</translation>
    </message>
    <message>
        <source>mínimo</source>
        <translation>minimum</translation>
    </message>
    <message>
        <source>múltiplo</source>
        <translation>multiple</translation>
    </message>
    <message>
        <source>nombre</source>
        <translation>name</translation>
    </message>
    <message>
        <source>nuevo</source>
        <translation>newText</translation>
    </message>
    <message>
        <source>número</source>
        <translation>number</translation>
    </message>
    <message>
        <source>parte</source>
        <translation>part</translation>
    </message>
    <message>
        <source>patrón</source>
        <translation>pattern</translation>
    </message>
    <message>
        <source>país</source>
        <translation>country</translation>
    </message>
    <message>
        <source>periodos</source>
        <translation>periods</translation>
    </message>
    <message>
        <source>porcentaje</source>
        <translation>percentage</translation>
    </message>
    <message>
        <source>posición</source>
        <translation>position</translation>
    </message>
    <message>
        <source>radianes</source>
        <translation>radians</translation>
    </message>
    <message>
        <source>relleno</source>
        <translation>padding</translation>
    </message>
    <message>
        <source>residual</source>
        <translation>salvage</translation>
    </message>
    <message>
        <source>resultado</source>
        <translation>result</translation>
    </message>
    <message>
        <source>rojo</source>
        <translation>red</translation>
    </message>
    <message>
        <source>segundo</source>
        <translation>second</translation>
    </message>
    <message>
        <source>segundos</source>
        <translation>seconds</translation>
    </message>
    <message>
        <source>senda</source>
        <translation>path</translation>
    </message>
    <message>
        <source>separador</source>
        <translation>separator</translation>
    </message>
    <message>
        <source>texto</source>
        <translation>text</translation>
    </message>
    <message>
        <source>tiempo</source>
        <translation>dateTime</translation>
    </message>
    <message>
        <source>total</source>
        <translation>total</translation>
    </message>
    <message>
        <source>valor</source>
        <translation>value</translation>
    </message>
    <message>
        <source>variable</source>
        <translation>variable</translation>
    </message>
    <message>
        <source>veces</source>
        <translation>times</translation>
    </message>
    <message>
        <source>verde</source>
        <translation>green</translation>
    </message>
    <message>
        <source>x</source>
        <translation>x</translation>
    </message>
    <message>
        <source>y</source>
        <translation>y</translation>
    </message>
    <message>
        <source>servidor</source>
        <translation>server</translation>
    </message>
    <message>
        <source>usuario</source>
        <translation>user</translation>
    </message>
    <message>
        <source>contraseña</source>
        <translation>password</translation>
    </message>
</context>
</TS>
